import { useTranslate } from '@/language/useTranslate';

import type { ScheduleSetting } from '../schedule/scheduleChoices';
import { AmPm } from './AmPm';
import { EditorGroup } from './EditorGroup';
import {
  IntervalSelection,
  OffsetSelection,
  RotationSelectable,
  WeekDaySelectable,
} from './frequencyDetails';
import { StepFrequency } from './StepFrequency';

interface ScheduleSettingsProps extends ScheduleSetting {
  product_id?: number;
  isSingle?: boolean;
  hasRotation?: boolean;
}

function unfitFrequencies({ isSingle, hasRotation }: ScheduleSettingsProps) {
  if (hasRotation) return ['need', 'rotation'] as const;
  return isSingle ? (['rotation'] as const) : [];
}

/** On which days and in which half of them a product is used. */
export function ScheduleSettings(props: ScheduleSettingsProps) {
  const t = useTranslate();
  const { schedule, update, product_id } = props;
  const setting = { schedule, update };
  const { freq, interval, isRotationProduct } = schedule;
  return (
    <EditorGroup title={t('builder.schedule')}>
      {/* A product that takes turns is used in the same half of the day as the other one. */}
      {!isRotationProduct && <AmPm {...setting} />}
      <StepFrequency {...setting} limitFreq={unfitFrequencies(props)} />
      {freq === 'rotation' && <RotationSelectable {...setting} product_id={product_id} />}
      {freq === 'rotation' && <IntervalSelection {...setting} type="rotation" />}
      {freq === 'week_day' && <WeekDaySelectable {...setting} />}
      {freq === 'interval' && <IntervalSelection {...setting} type="normal" />}
      {freq === 'interval' && !!interval && <OffsetSelection {...setting} />}
    </EditorGroup>
  );
}
