import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { skinTypes } from '@/product-knowledge/skin/skinModel';

import { ChoiceEditor } from './ChoiceEditor';

export function SkinTypeSelector({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const options = skinTypes.map((value) => ({ value, label: asTitle(t(value)) }));
  return (
    <ChoiceEditor
      field="skinType"
      options={options}
      explanation={t('settingspage.skinTypeExplanation')}
      onClose={onClose}
    />
  );
}
