import { FlashList } from '@shopify/flash-list';
import { useCallback } from 'react';

import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { ProductCardHorizontalNew } from '../ProductCardHorizontalNew';
import { manyProducts } from './exampleProducts';

const ignore = () => undefined;

/** The list that `npm run bench` scrolls through. */
function LongList() {
  const { height } = useScreenMetrics();
  const row = useCallback(
    ({ item: { id: _id, ...product } }: { item: (typeof manyProducts)[number] }) => (
      <ProductCardHorizontalNew {...product} cache={false} onPress={ignore} />
    ),
    [],
  );
  return (
    <View style={{ height }}>
      <FlashList data={manyProducts} renderItem={row} keyExtractor={({ id }) => String(id)} />
    </View>
  );
}

export const longList: GalleryPage = { title: '2,000 products', Examples: LongList };
