import { useTranslate } from '@/language/useTranslate';
import { genderValues } from '@/onboarding-quiz/genderValues';

import { ChoiceEditor } from './ChoiceEditor';

export function GenderSelection({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const options = genderValues.map((value) => ({ value, label: t(`onboarding.gender.${value}`) }));
  return (
    <ChoiceEditor
      field="gender"
      options={options}
      explanation={t('onboarding.gender.subtitle')}
      onClose={onClose}
    />
  );
}
