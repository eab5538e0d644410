import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { useAddToRoutine } from '@/routine-core/useAddToRoutine';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

interface AddToRoutineNavigateButtonsProps {
  product: SavedItem;
  isScan: boolean;
  /** Closes the editor, which would cover the screens that the buttons open. */
  close: () => void;
  navigateToProduct: () => void;
}

export function AddToRoutineNavigateButtons({
  product,
  isScan,
  close,
  navigateToProduct,
}: AddToRoutineNavigateButtonsProps) {
  const t = useTranslate();
  const isInRoutine = useRoutineProductsStore((routine) => routine.is_in_routine(product.id, isScan));
  const addToRoutine = useAddToRoutine();

  function add() {
    if (isInRoutine) return showAlert(t('addScreen.alreadyExists'));
    simpleClick('addToRoutine_fromList');
    close();
    void addToRoutine({ ...product, is_scan: isScan });
  }
  function visit() {
    close();
    navigateToProduct();
  }
  return (
    <View row wrap gap="md">
      <Button
        flex
        size="small"
        icon={isInRoutine ? { group: 'icons.filled', name: 'success' } : 'plus'}
        iconRight
        label={t(isInRoutine ? 'routines.addedToRoutine' : 'routines.addToRoutine')}
        onPress={add}
      />
      <Button flex size="small" outline icon="arrow_up" iconRight label={t('seeDetails')} onPress={visit} />
    </View>
  );
}
