import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useAddUserRoutineProduct, type ProductToAdd } from '../productWrites';
import type { RoutineRoutes } from '../routes';

/** Adds a product to the routine; its schedule then takes the place of the screen. */
export function useAddAndSchedule(product_index?: number) {
  const navigation = useNavigation<NativeStackNavigationProp<RoutineRoutes['RoutinesStack']>>();
  const addToRoutine = useAddUserRoutineProduct();
  const [isAdding, setAdding] = useState(false);

  async function add(product: ProductToAdd) {
    setAdding(true);
    const { added, added_product } = await addToRoutine(product);
    setAdding(false);
    // The schedule doesn't open if the user has closed the screen while the product was being added.
    if (!added || !added_product || !navigation.isFocused()) return;
    navigation.replace('ProductDetails', { product: added_product, from_add: true, product_index });
  }
  return { isAdding, add: (product: ProductToAdd) => void add(product) };
}
