import { useNavigation } from '@react-navigation/native';

import { t } from '@/language/t';
import { showSuccess } from '@/server-access/toasts/toasts';

import { addProductToRoutine, type ProductToAdd } from './productWrites';
import { useRoutineProductsStore } from './store/routineProductsStore';

/** For screens outside the builder: adds a product to the routine, and opens its schedule above the screen. */
export function useAddToRoutine() {
  const navigation = useNavigation();
  return async (product: ProductToAdd): Promise<void> => {
    const { added, added_product } = await addProductToRoutine(product);
    if (!added || !added_product) return;
    // The toast comes at the top, since the schedule's buttons stand at the bottom.
    showSuccess(t('controls.messages.addedToRoutine'), 'top');
    // The schedule doesn't open if the user has left the screen while the product was being added.
    if (!navigation.isFocused()) return;
    const product_index = useRoutineProductsStore.getState().products.length - 1;
    const params = { product: added_product, from_add: true, product_index };
    navigation.navigate('RoutinesStack', { screen: 'ProductDetails', params });
  };
}
