import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { SegmentedControl } from '@/design-system/fields/SegmentedControl';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';

import { ScheduleItemOnRotation } from '../parts/ScheduleItemOnRotation';
import { useShownProducts } from '../queries';
import { displayProductsWithRotationsOrdered } from '../schedule/rotations';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import type { RoutineRoutes } from '../routes';
import { scheduleEditorParams } from '../schedule/scheduleEditorParams';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'RoutinePreviewScreen'>;

/** Every product of the routine with the days on which it is used. */
export function PreviewScreen({ navigation }: Props) {
  const t = useTranslate();
  const [mode, setMode] = useState(0);
  const query = useShownProducts();
  const products = useRoutineProductsStore((routine) => routine.products);
  const order = useRoutineProductsStore((routine) => routine.product_order);
  const listed = useMemo(() => displayProductsWithRotationsOrdered(products, order), [products, order]);

  const openEditProduct = (id: number) => {
    const params = scheduleEditorParams(products, id, listed);
    if (params) navigation.navigate('ProductDetails', params);
  };
  return (
    <Page hasList>
      <PagedList
        query={{ ...query, data: listed }}
        extraData={mode}
        renderRow={(product) => (
          <ScheduleItemOnRotation
            product={product}
            renderCompact={mode === 1}
            openEditProduct={openEditProduct}
          />
        )}
        skeleton={<ProductSkeleton />}
        header={
          <View paddingH="pagePad" paddingB="lg">
            <SegmentedControl
              aria-label={t('builder.preview.preview')}
              segments={[{ label: t('builder.preview.full') }, { label: t('builder.preview.compact') }]}
              index={mode}
              onChangeIndex={setMode}
            />
          </View>
        }
      />
    </Page>
  );
}
