import type { RoutineProduct } from './store/routineProduct';

/** Those that the user wants to be judged, and that have a place in a routine. */
export const productsToEvaluate = (products: readonly RoutineProduct[]): RoutineProduct[] =>
  products.filter(({ schedule }) => !schedule.tracking_props.exclude && schedule.step !== 'other');
