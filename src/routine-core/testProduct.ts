import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { readSchedule } from './schedule/readSchedule';
import { emptyTrackingProps, type RoutineProduct } from './store/routineProduct';

export type Example = Partial<Omit<RoutineProduct, 'schedule'>> & { schedule: Partial<ProductSchedule> };

/** A product of a routine, for tests and benchmarks. */
export function testProduct({ id = 1, schedule, ...fields }: Example): RoutineProduct {
  return {
    id,
    routine_product_id: id,
    product_id: id,
    is_scan: false,
    created_at: '2027-03-01T12:00:00.000Z',
    schedule: readSchedule(schedule),
    tracking_props: emptyTrackingProps,
    orderNumber: id,
    specialIngredientsData: {},
    ...fields,
  };
}
