import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { TextLineSkeleton } from '@/design-system/skeletons/blocks';

interface WeatherSummaryCardProps {
  place: string;
  /** The time of the weather report; missing while there is none. */
  lastUpdate?: string;
  /** How many weather conditions ask for attention; null while there is no report. */
  alerts: number | null;
  isLoading: boolean;
  onPress: () => void;
  onSync: () => void;
}

export function WeatherSummaryCard({
  place,
  lastUpdate,
  alerts,
  isLoading,
  onPress,
  onSync,
}: WeatherSummaryCardProps) {
  const t = useTranslate();
  const ground = alerts ? '$amber' : '$backgroundDefaultLight';
  const status =
    alerts === null
      ? t('genericError')
      : alerts > 0
        ? t('weather.alerts.detected', { count: alerts })
        : t('weather.alerts.none');
  return (
    <Card flex padding={0} bg={ground} style={{ minHeight: 104 }}>
      {/* Lies behind the card's content, because a button can't contain the refresh button. */}
      <TouchableOpacity
        fill
        br="br40"
        aria-label={`${place}, ${isLoading ? t('loading') : status}`}
        onPress={onPress}
      />
      <View flex gap="xs" padding="lg" pointerEvents="box-none">
        <View row centerV spread pointerEvents="box-none">
          <Icon name="location" size={16} color="$textNeutralHeavy" />
          <Button
            ghost
            size="xSmall"
            icon="refresh"
            iconSize={14}
            iconRight
            color="$textNeutralHeavy"
            label={lastUpdate ?? t('weather.syncDialog.synchronize')}
            hitSlop={8}
            onPress={onSync}
            style={{ marginVertical: -6, marginRight: -10 }}
          />
        </View>
        <View gap="xs" pointerEvents="none" style={{ marginTop: 'auto' }}>
          <Text type="text65M" numberOfLines={1}>
            {place}
          </Text>
          {isLoading ? (
            <TextLineSkeleton width="70%" lineHeight={20} />
          ) : (
            <Text
              type="text80M"
              color={alerts === null ? '$textNeutral' : alerts ? '$textWarning' : '$textSuccess'}
              on={ground}
            >
              {status}
            </Text>
          )}
        </View>
      </View>
    </Card>
  );
}
