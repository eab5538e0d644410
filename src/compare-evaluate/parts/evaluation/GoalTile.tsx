import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { BoxScaleIndicator } from '@/design-system/progress/BoxScaleIndicator';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { fulfillment, type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

interface GoalTileProps {
  goal: GoalKey;
  /** The stars of the goal, from 0 to 3. */
  level: number;
  /** Whether the goal is one of the user's primary ones. */
  isPrimary: boolean;
  onPress: () => void;
}

/** One goal and how well it is served. */
export function GoalTile({ goal, level, isPrimary, onPress }: GoalTileProps) {
  const t = useTranslate();
  const color = useColor();
  const isMissing = level <= 1;
  const { emoji, goal_short } = skinGoals[goal];
  const ground = isMissing ? '$red' : '$backgroundDefaultLight';
  const scale = level === 1 ? 'yellow30' : level === 2 ? 'lime30' : 'green30';
  return (
    <Card gap="md" bg={ground} onPress={onPress} style={{ flexBasis: '45%', flexGrow: 1 }}>
      <View row centerV spread gap="sm">
        <Text type="text50R">{emoji}</Text>
        <Badge
          label={t(isPrimary ? 'routineGoals.primary' : 'routineGoals.secondary')}
          icon={isMissing ? { group: 'icons.filled', name: 'alert_info' } : undefined}
          bg={
            isMissing
              ? '$backgroundDangerHeavy'
              : isPrimary
                ? '$backgroundPrimaryHeavy'
                : '$backgroundNeutralMedium'
          }
        />
      </View>
      <View row centerV gap="sm">
        <Text flex type="text70M" on={ground}>
          {t(goal_short)}
        </Text>
        <Icon name="chev_right" size={20} />
      </View>
      <View gap="xs" style={{ marginTop: 'auto' }}>
        <BoxScaleIndicator filled={level} total={3} scaleColor={color(scale)} />
        <Text type="text90R" italic color="$textNeutralHeavy" on={ground}>
          {t(fulfillment[Math.min(level, 3) as keyof typeof fulfillment].tKey)}
        </Text>
      </View>
    </Card>
  );
}
