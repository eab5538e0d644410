import { showAlert } from '@/design-system/overlays/showAlert';
import { useTranslate } from '@/language/useTranslate';
import { LifestylePicker } from '@/product-search/pickers/LifestylePicker';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { useGetSavedProductsFromOneList } from '@/saved-products/queries';

import { ListEditor } from '../parts/ListEditor';
import { productsToStop } from '../productsToStop';
import { words } from '../words';

export function LifestyleChoicesScreen() {
  const t = useTranslate();
  const { productData: shelf } = useGetSavedProductsFromOneList('shelf');
  const routine = useRoutineProductsStore(({ products }) => products);
  /** Who has just said that she is pregnant shouldn't have to look through her products. */
  const tellWhatToStop = (added: readonly string[]) => {
    if (!added.includes('tag_pregnant')) return;
    const names = productsToStop(routine, shelf ?? []);
    if (names.length > 0)
      showAlert(t(words.stopInPregnancy.title), `${t(words.stopInPregnancy.body)}\n\n${names.join('\n')}`);
  };
  return (
    <ListEditor
      field="lifestyleChoices"
      Picker={LifestylePicker}
      explanation={t('lifestyleChoicesExplanation')}
      onSaved={tellWhatToStop}
    />
  );
}
