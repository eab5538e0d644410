import { useTranslate } from '@/language/useTranslate';
import { ConcernPicker } from '@/product-search/pickers/ConcernPicker';

import { ListEditor } from '../parts/ListEditor';

export function SkinConcernsScreen() {
  const t = useTranslate();
  return (
    <ListEditor
      field="skinConcerns"
      Picker={ConcernPicker}
      explanation={t('settingspage.skinConcernsExplanation')}
    />
  );
}
