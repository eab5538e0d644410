import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';

import { Loaded } from '@/design-system/loading/Loaded';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';
import { useGetSavedProducts } from '@/saved-products/queries';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import { together, type Reading } from '@/server-access/reading';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { store } from '../pairStore';
import { CompatibilityTable } from '../parts/CompatibilityTable';
import { productsToCompare } from '../productsToCompare';
import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ProductListsStack'], 'CompatibilityMatch'>;

/** Which of some products go together, or how one goes with those on a list. */
export function CompatibilityMatch({ route }: Props) {
  const { products: given, compareWithList } = route.params ?? {};
  const table = useQuery(specialIngredientsQuery());
  const saved = useGetSavedProducts();
  const listed = compareWithList ? savedProductIndex(saved.data ?? []).lists[compareWithList] : undefined;
  const products = productsToCompare(given, listed);
  const duration = 50 * (given ? products.length : 10);
  const isOver = useHasPassed(duration);

  const answer: Reading<readonly [SpecialIngredient[], ...unknown[]]> = compareWithList
    ? together(table, saved)
    : together(table);
  return (
    <Loaded
      size="screen"
      query={isOver ? answer : { ...answer, data: undefined }}
      skeleton={<LoaderScreenComponent loading duration={duration} mKey="compatibilityCheck" />}
    >
      {([ingredients_data]) => (
        <CompatibilityTable hasNote createStore={() => store({ product_data: products, ingredients_data })} />
      )}
    </Loaded>
  );
}
