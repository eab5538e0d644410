import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { AddProduct, type AddProductMode } from '@/product-picker/AddProduct';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';

import { useAddAndSchedule } from '../parts/useAddAndSchedule';
import type { ProductToAdd } from '../productWrites';
import type { RoutineRoutes } from '../routes';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'AddProductsScreen'>;

/** Finds a product for the routine. */
export function AddProductsScreen({ route }: Props) {
  const t = useTranslate();
  const [mode, setMode] = useState<AddProductMode>('select');
  const { isAdding, add } = useAddAndSchedule(route.params?.product_index);
  const addAndReturn = (product: ProductToAdd) => {
    setMode('select');
    add(product);
  };
  if (isAdding) return <LoaderScreen message={t('routines.adding')} />;
  return <AddProduct mode={mode} setMode={setMode} getProduct={addAndReturn} />;
}
