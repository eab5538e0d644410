import type { RoutineProduct } from './store/routineProduct';

/** Leaves out products that the user has excluded from the routine's evaluation, and those without a real step. */
export const productsToEvaluate = (products: readonly RoutineProduct[]): RoutineProduct[] =>
  products.filter(({ schedule }) => !schedule.tracking_props.exclude && schedule.step !== 'other');
