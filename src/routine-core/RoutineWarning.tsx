import { WarningMark, type WarningMarkProps } from '@/product-cards/WarningMark';

import { useRoutineProductsStore } from './store/routineProductsStore';

interface RoutineWarningProps extends Omit<WarningMarkProps, 'product' | 'isInUse'> {
  /** The product's id in the routine, not in the catalogue. */
  id: number;
}

/** Why a product of the routine isn't for the user. */
export function RoutineWarning({ id, ...look }: RoutineWarningProps) {
  const product = useRoutineProductsStore(({ products }) => products.find((one) => one.id === id));
  return <WarningMark product={product} isInUse {...look} />;
}
