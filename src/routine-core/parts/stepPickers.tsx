import { useTranslate } from '@/language/useTranslate';
import type { PickerItem } from '@/design-system/fields/pickerSelection';

import { useRenderRoutineSteps, useRenderRoutineSubSteps } from '../routineStepItems';
import { routineBuilderAssetMapper, stepChange, type ScheduleSetting } from '../schedule/scheduleChoices';
import { DetailOption } from './DetailOption';
import { SettingPicker } from './SettingPicker';

interface PickerTemplateProps {
  items: readonly PickerItem<string>[];
  value: string | null;
  onChange: (value: string) => void;
  detailLabel: string;
}

function PickerTemplate({ detailLabel, ...choice }: PickerTemplateProps) {
  const t = useTranslate();
  const { value } = choice;
  return (
    <DetailOption tKey={detailLabel}>
      <SettingPicker
        {...choice}
        tKey={detailLabel}
        text={value && t(`builder.steps.${value}`)}
        iconName={value ? routineBuilderAssetMapper[value] : 'chev_down'}
      />
    </DetailOption>
  );
}

export const SelectStep = ({ schedule, update }: ScheduleSetting) => (
  <PickerTemplate
    detailLabel="routine_step"
    items={useRenderRoutineSteps()}
    value={schedule.step}
    onChange={(step) => update(stepChange(step))}
  />
);

export const SelectSubStep = ({ schedule, update }: ScheduleSetting) => (
  <PickerTemplate
    detailLabel="routine_sub_step"
    items={useRenderRoutineSubSteps(schedule.step) ?? []}
    value={schedule.sub_step}
    onChange={(sub_step) => update({ sub_step })}
  />
);
