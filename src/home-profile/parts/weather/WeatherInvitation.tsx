import { useTranslate } from '@/language/useTranslate';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface WeatherInvitationProps {
  /** Whether the user has refused to share the position. */
  isDenied: boolean;
  onEnable: () => void;
}

/** Shown in place of the weather until the app may know the position. */
export function WeatherInvitation({ isDenied, onEnable }: WeatherInvitationProps) {
  const t = useTranslate();
  return (
    <Card flex gap="md" padding="lg" onPress={onEnable} style={{ minHeight: 104 }}>
      <View row centerV spread>
        <Icon name="location" size={16} color="$iconPrimaryLight" />
        <Badge
          size={28}
          paddingH="lg"
          bg={isDenied ? '$backgroundDangerHeavy' : '$backgroundSuccessHeavy'}
          label={t(isDenied ? 'weather.disabledLocation' : 'weather.enableLocation')}
        />
      </View>
      <Text type="text80R" color="$textNeutral">
        {t('weather.weatherInfo')}
      </Text>
    </Card>
  );
}
