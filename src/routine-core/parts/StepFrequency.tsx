import { useTranslate } from '@/language/useTranslate';
import { PickerItem } from '@/product-cards/PickerItem';

import {
  frequencyChange,
  product_application_frequencies,
  routineBuilderAssetMapper,
  type ScheduleSetting,
} from '../schedule/scheduleChoices';
import { DetailOption } from './DetailOption';
import { SettingPicker } from './SettingPicker';

type Frequency = (typeof product_application_frequencies)[number]['value'];

interface StepFrequencyProps extends ScheduleSetting {
  /** Frequencies that can't be chosen for this product. */
  limitFreq: readonly Frequency[];
}

export function StepFrequency({ schedule: { freq }, update, limitFreq }: StepFrequencyProps) {
  const t = useTranslate();
  const items = product_application_frequencies.map(({ value, assetName }) => {
    const label = t(`builder.${value}`);
    return {
      value,
      label,
      isDisabled: limitFreq.includes(value),
      renderItem: ({ isSelected }: { isSelected: boolean }) => (
        <PickerItem description={`builder.explanation.${value}`} {...{ label, assetName, isSelected }} />
      ),
    };
  });
  return (
    <DetailOption tKey="step_frequency">
      <SettingPicker<Frequency>
        tKey="step_frequency"
        items={items}
        value={freq || null}
        onChange={(value) => update(frequencyChange(value))}
        text={freq && t(`builder.${freq}`)}
        iconName={freq ? routineBuilderAssetMapper[freq] : 'chev_down'}
      />
    </DetailOption>
  );
}
