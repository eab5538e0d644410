import { LinearGradient } from 'expo-linear-gradient';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { skinGoals } from '@/product-knowledge/skin/skinGoals';

import type { WeekGroup } from '../goalWeeks';

interface TimelineWeekCardProps {
  item: WeekGroup;
  /** The following week, which fades out below as a hint that there is more. */
  next?: WeekGroup;
  showModal?: () => void;
}

/** The results that the user may expect in one week of a routine. */
export function TimelineWeekCard({ item, next, showModal }: TimelineWeekCardProps) {
  const t = useTranslate();
  const color = useColor();
  return (
    <Card gap="lg">
      <Week item={item} />
      {next && (
        <View hidden aria-hidden style={{ height: 74 }}>
          <View bg="$outlineDefault" marginB="lg" style={{ height: 1 }} />
          <Week item={next} />
          <LinearGradient
            colors={[color('$backgroundDefaultLight', 0.3), color('$backgroundDefaultLight')]}
            style={{ position: 'absolute', inset: 0, top: 1 }}
          />
        </View>
      )}
      {showModal && (
        <Button ghost selfCenter label={t('seeMore')} icon="chev_right" iconRight onPress={showModal} />
      )}
    </Card>
  );
}

function Week({ item: { week, goals } }: { item: WeekGroup }) {
  const t = useTranslate();
  return (
    <View gap="lg">
      <View row centerV gap="md">
        <View center br="br100" bg="$violet" style={{ width: 36, height: 36 }}>
          <Icon name="calendar" size={18} color="$iconPrimary" />
        </View>
        <Text type="text65M" heading={3}>
          {t('listEval.timeline.week', { week })}
        </Text>
      </View>
      {goals.map((key) => (
        <View key={key} row gap="md">
          <Text center aria-hidden style={{ width: 36, fontSize: 20, lineHeight: 24 }}>
            {skinGoals[key].emoji}
          </Text>
          <Text flex type="text70R" lineHeight={22}>
            {t(skinGoals[key].expectation)}
          </Text>
        </View>
      ))}
    </View>
  );
}
