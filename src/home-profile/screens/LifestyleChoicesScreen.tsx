import { useTranslate } from '@/language/useTranslate';
import { LifestylePicker } from '@/product-search/pickers/LifestylePicker';
import { tellWhatToStop } from '@/routine-core/tellWhatToStop';

import { ListEditor } from '../parts/ListEditor';

export function LifestyleChoicesScreen() {
  const t = useTranslate();
  return (
    <ListEditor
      field="lifestyleChoices"
      Picker={LifestylePicker}
      explanation={t('lifestyleChoicesExplanation')}
      onSaved={tellWhatToStop}
    />
  );
}
