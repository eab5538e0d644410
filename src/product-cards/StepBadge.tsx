import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { textSize } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';

import { routineStepsAssets } from './routineStepsAssets';

const unknown = 'UNKNOWN';
const iconOf = (step?: string) => (step && routineStepsAssets[step]) || 'alert_question';

interface StepBadgeProps {
  /** The product's place in the routine, from 1. */
  stepOrder?: number;
  scheduleStep?: string;
  large?: boolean;
}

/** Where a product stands in a routine, and for which step. */
export function StepBadge({ stepOrder, scheduleStep, large = false }: StepBadgeProps) {
  const t = useTranslate();
  const step = scheduleStep ?? unknown;
  const label = stepOrder ? `${t('routines.stepOrder', { n: stepOrder })}: ${step}` : t(step);
  const bg = scheduleStep ? '$violet' : '$red';
  const ground = large ? '$transparent' : bg;
  return (
    <View row centerV gap="xs" br="br100" bg={ground} style={[styles.chip, { minHeight: large ? 38 : 28 }]}>
      <Icon
        name={iconOf(scheduleStep)}
        size={large ? 20 : 14}
        color={scheduleStep ? '$iconPrimary' : '$iconDanger'}
      />
      <Text
        capitalize
        color={scheduleStep ? '$textPrimary' : '$textDanger'}
        on={large ? undefined : bg}
        lineHeight={large ? 26 : 16}
        style={{ fontSize: textSize(large ? 20 : 12) }}
      >
        {label}
      </Text>
    </View>
  );
}

export const StepBadgeShort = ({ scheduleStep }: { scheduleStep?: string }) => (
  <Icon name={iconOf(scheduleStep)} size={16} color={scheduleStep ? '$iconPrimary' : '$iconDanger'} />
);

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', paddingVertical: 3, paddingLeft: 10, paddingRight: 10 },
});
