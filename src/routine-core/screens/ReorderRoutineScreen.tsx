import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { Button } from '@/design-system/kit/Button';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { showAlert } from '@/design-system/overlays/showAlert';
import { useEntered } from '@/platform/storage/useEntered';

import { EmptyBuilder } from '../parts/EmptyBuilder';
import { ReorderList } from '../parts/ReorderList';
import { useEditRoutineProductOrder } from '../productWrites';
import { displayProductsWithRotationsOrdered } from '../schedule/rotations';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import type { RoutineRoutes } from '../routes';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'ReorderRoutineScreen'>;

/** Puts the products of the routine into another order. */
export function ReorderRoutineScreen({ navigation }: Props) {
  const t = useTranslate();
  const [{ routine_id, products }] = useState(() => {
    const routine = useRoutineProductsStore.getState();
    const inOrder = displayProductsWithRotationsOrdered(routine.products, routine.product_order);
    return { routine_id: routine.routine_id, products: inOrder };
  });
  const [order, setOrder] = useEntered(
    `order-${routine_id}`,
    products.map(({ id }) => id),
  );
  const [isSaving, setSaving] = useState(false);
  const saveOrder = useEditRoutineProductOrder();

  async function save() {
    if (order.join() !== useRoutineProductsStore.getState().product_order.join()) {
      setSaving(true);
      await saveOrder(order);
    }
    if (navigation.isFocused()) navigation.goBack();
  }
  return (
    <Page
      isFixed
      header={<Section title={t('routines.reorderSteps')} subtitle={t('routines.reorderSteps_q')} />}
      footer={
        <ActionBar>
          <Button flex label={t('routines.saveOrder')} disabled={isSaving} onPress={() => void save()} />
        </ActionBar>
      }
    >
      {isSaving ? (
        <LoaderScreen message={t('saving')} />
      ) : products.length > 0 ? (
        <ReorderList {...{ products, order }} onReorder={setOrder} />
      ) : (
        <EmptyBuilder onPress={() => showAlert(t('noProducts'))} />
      )}
    </Page>
  );
}
