import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';

import { builderSections, minimalRoutine, type BuilderSection } from '../builderSections';
import { useRoutineStateManager } from '../queries';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import type { RoutineRoutes } from '../routes';
import { scheduleEditorParams } from '../schedule/scheduleEditorParams';
import { BuilderFooter } from './BuilderFooter';
import { BuilderStep } from './BuilderStep';
import { BuilderTools } from './BuilderTools';
import { EmptyBuilder, EmptyKelvraBuilder } from './EmptyBuilder';
import { NoRoutine } from './NoRoutine';

/** From this number of products on, the routine can be sorted, compared and evaluated. */
const enoughProducts = 3;

/** Keyed by position: with a key of its own, a moved row would keep its old place in the tab order. */
const keyOfSection = (_: BuilderSection, place: number) => String(place);

/** The products of a routine, step by step. */
export function BuilderScreen({ routine_id }: { routine_id: number }) {
  const navigation = useNavigation<NativeStackNavigationProp<RoutineRoutes['RoutinesStack']>>();
  const query = useRoutineStateManager(routine_id);
  const { products, product_order, is_kelvra, isThere } = useRoutineProductsStore(
    useShallow((routine) => ({
      products: routine.products,
      product_order: routine.product_order,
      is_kelvra: routine.is_kelvra,
      // While the routine loads, the store still holds the one that was open before.
      isThere: routine.routine_id === routine_id,
    })),
  );
  const sections = useMemo(() => builderSections(products, product_order), [products, product_order]);
  useWalkthroughOnFocus('routine_builder', isThere);

  const openProduct = useCallback(
    (id: number) => {
      const params = scheduleEditorParams(useRoutineProductsStore.getState().products, id);
      if (params) navigation.navigate('ProductDetails', params);
    },
    [navigation],
  );
  const renderStep = useCallback(
    (section: BuilderSection) => <BuilderStep {...section} onPressProduct={openProduct} />,
    [openProduct],
  );
  const hasProducts = isThere && products.length > 0;
  const hasAll = hasProducts && products.length >= enoughProducts;
  return (
    <Page
      hasList
      header={
        hasProducts && (
          <BuilderTools
            routine_id={routine_id}
            productCount={products.length}
            isKelvra={is_kelvra}
            hasAll={hasAll}
          />
        )
      }
      footer={hasAll && <EvaluateButton routine_id={routine_id} />}
    >
      <PagedList
        query={{ ...query, data: isThere ? sections : undefined }}
        renderRow={renderStep}
        keyOf={keyOfSection}
        skeleton={<ProductSkeleton />}
        header={
          hasProducts &&
          !hasAll && (
            <View paddingH="pagePad" paddingV="md">
              <BuilderFooter minimal_routine={minimalRoutine(products)} />
            </View>
          )
        }
        empty={
          // A link may name a routine that doesn't exist: products would be added to the one that was open before.
          !isThere ? (
            <NoRoutine />
          ) : is_kelvra ? (
            <EmptyKelvraBuilder onPress={() => navigation.navigate('AddKelvraProducts', { routine_id })} />
          ) : (
            <EmptyBuilder onPress={() => navigation.navigate('AddProductsScreen', { product_index: 0 })} />
          )
        }
      />
    </Page>
  );
}

function EvaluateButton({ routine_id }: { routine_id: number }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const evaluate = () =>
    navigation.navigate('ProductListsStack', {
      screen: 'ProductListEvaluation',
      params: { from_routine: true, routine_id },
    });
  return (
    <ActionBar>
      <Button flex label={t('builder.complete_evaluation')} onPress={evaluate} />
    </ActionBar>
  );
}
