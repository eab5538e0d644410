import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { manyProducts } from '@/product-cards/gallery/exampleProducts';

import { Provider } from '../pairContext';
import { store } from '../pairStore';
import { InnerTableCompatibility } from '../parts/InnerTableCompatibility';

const ingredients = ['Retinol', 'Glycolic Acid', 'Niacinamide', 'Ascorbic Acid', 'Water'];

const createStore = () =>
  store({
    product_data: manyProducts.slice(0, 50).map(({ id, name, brand, image }) => ({
      id,
      name,
      brand,
      image_thumbnail_link: image,
      ingredients_normalized: [ingredients[id % 5]!, ingredients[(id * 3) % 5]!],
    })),
    ingredients_data: [
      {
        ingredient: 'Retinol',
        interactions: [
          { ingredient_1: 'Retinol', ingredient_2: 'Glycolic Acid', interaction: 'negative' },
          { ingredient_1: 'Retinol', ingredient_2: 'Niacinamide', interaction: 'positive' },
        ],
      },
    ],
  });

/** The table whose scrolling `npm run bench` measures. */
function LargeTable() {
  const { height } = useScreenMetrics();
  return (
    <View style={{ height }}>
      <Provider createStore={createStore}>
        <InnerTableCompatibility />
      </Provider>
    </View>
  );
}

export const largeTable: GalleryPage = { title: '50 × 50 products', Examples: LargeTable };
