import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/kit/showAlert';
import { View } from '@/design-system/kit/View';
import { useAddUserRoutineProduct } from '@/routine-core/productWrites';
import { useRoutineProductsStore } from '@/routine-core/routineProductsStore';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';
import { showSuccess } from '@/server-access/toasts/toasts';

interface AddToRoutineNavigateButtonsProps {
  product: SavedItem;
  isScan: boolean;
  navigateToProduct: () => void;
}

export function AddToRoutineNavigateButtons({
  product,
  isScan,
  navigateToProduct,
}: AddToRoutineNavigateButtonsProps) {
  const t = useTranslate();
  const isInRoutine = useRoutineProductsStore((routine) => routine.is_in_routine(product.id, isScan));
  const addToRoutine = useAddUserRoutineProduct();
  const [isAdding, setAdding] = useState(false);

  async function add() {
    if (isInRoutine) return showAlert(t('addScreen.alreadyExists'));
    simpleClick('addToRoutine_fromList');
    setAdding(true);
    const { added } = await addToRoutine({ ...product, is_scan: isScan });
    setAdding(false);
    if (added) showSuccess(t('controls.messages.addedToRoutine'));
    else showAlert(t('genericError'));
  }
  return (
    <View row wrap gap="md">
      <Button
        flex
        size="small"
        icon={isInRoutine ? { group: 'icons.filled', name: 'success' } : 'plus'}
        iconRight
        disabled={isAdding}
        label={t(isInRoutine && !isAdding ? 'routines.addedToRoutine' : 'routines.addToRoutine')}
        onPress={() => void add()}
      />
      <Button
        flex
        size="small"
        outline
        icon="arrow_up"
        iconRight
        label={t('seeDetails')}
        onPress={navigateToProduct}
      />
    </View>
  );
}
