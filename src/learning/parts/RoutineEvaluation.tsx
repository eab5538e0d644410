import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

import { words } from '../programWords';
import type { CalibrationResults } from '../trackerHistories';
import { EvaluationRow, Line, Missing, Wrapper } from './EvaluationSection';

interface ConsistencyProps {
  icon: IconName;
  label: string;
  /** How often the step was done, in per cent. */
  value: number | undefined;
}

function Consistency({ icon, label, value }: ConsistencyProps) {
  if (typeof value !== 'number') return null;
  const color = value < 50 ? 'red30' : value < 80 ? 'yellow30' : 'green30';
  return <EvaluationRow icon={icon} label={label} value={formatPercent(value)} share={value} color={color} />;
}

interface RoutineEvaluationProps {
  routineEval: CalibrationResults['routine_consistency'];
  evalText?: string;
}

/** How regularly the routine was done. */
export function RoutineEvaluation({ routineEval, evalText }: RoutineEvaluationProps) {
  const t = useTranslate();
  const { missed_days: missed = 0, overall, am, pm, steps } = routineEval ?? {};
  const used = Object.entries(steps ?? {});
  return (
    <Wrapper title={t(words.calibration.routine)} text={evalText}>
      {missed > 0 && (
        <>
          <View gap="xs">
            <Missing>{t(words.calibration.missed, { count: missed })}</Missing>
            <Text type="text80R" color="$textNeutral" center>
              {t(words.calibration.loggedDaysOnly)}
            </Text>
          </View>
          <Line />
        </>
      )}
      <Consistency icon="rotation" label={t(words.calibration.overall)} value={overall} />
      <Consistency icon="day" label={t(words.calibration.am)} value={am} />
      <Consistency icon="night" label={t(words.calibration.pm)} value={pm} />
      {used.map(([step, value]) => (
        <Consistency
          key={step}
          icon="product"
          label={t(words.calibration.useOf, {
            step: t(`categories.${step}`, { count: 1, defaultValue: step }),
          })}
          value={value}
        />
      ))}
      {used.length === 0 && <Missing>{t(words.calibration.noRoutine)}</Missing>}
    </Wrapper>
  );
}
