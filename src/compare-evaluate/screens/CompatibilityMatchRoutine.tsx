import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { store } from '../pairStore';
import { CompatibilityTable } from '../parts/CompatibilityTable';
import type { CompareRoutes } from '../routes';

/** The compatibility table of products that an earlier screen has compared. */
export function CompatibilityMatchRoutine({
  route,
}: NativeStackScreenProps<CompareRoutes['ProductListsStack'], 'CompatibilityMatchRoutine'>) {
  const { products = [], from_routine = false } = route.params ?? {};
  const duration = 50 * products.length;
  if (!useHasPassed(duration)) {
    return <LoaderScreenComponent loading duration={duration} mKey="compatibilityCheck" />;
  }
  return <CompatibilityTable createStore={() => store({ products })} hasNote={!from_routine} />;
}
