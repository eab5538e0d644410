import { useState } from 'react';

import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { manyProducts } from '@/product-cards/gallery/exampleProducts';

import { ReorderList } from '../parts/ReorderList';
import { testProduct } from '../testProduct';

const routine = manyProducts
  .slice(0, 30)
  .map(({ id, brand, name, image }) =>
    testProduct({ id: id + 1, brand, name, image_thumbnail_link: image, schedule: { step: 'treatment' } }),
  );

/** A long list, in which `npm run bench` drags a product. */
function LongRoutine() {
  const { height } = useScreenMetrics();
  const [order, setOrder] = useState(() => routine.map(({ id }) => id));
  return (
    <View style={{ height: height - 120 }}>
      <ReorderList products={routine} order={order} onReorder={setOrder} />
    </View>
  );
}

export const longRoutine: GalleryPage = { title: 'A routine of 30 products', Examples: LongRoutine };
