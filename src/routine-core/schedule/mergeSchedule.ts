import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { isEqual } from '@/server-access/isEqual';

/** Fields that are chosen together: one phone's mornings and another's evenings could leave a product without a day. */
const choices: readonly (readonly (keyof ProductSchedule)[])[] = [
  ['step', 'sub_step', 'evaluation_step'],
  ['am', 'pm'],
  [
    'freq',
    'weekDays',
    'interval',
    'interval_unit',
    'offset',
    'first_day',
    'rotation_products',
    'isRotationProduct',
  ],
];

/**
 * Three-way merge: applies the changes between `before` and `edited` to the latest schedule, which another phone may
 * have changed.
 */
export function mergeSchedule(
  latest: ProductSchedule,
  before: ProductSchedule,
  edited: ProductSchedule,
): ProductSchedule {
  const isChanged = <Fields extends object>(field: keyof Fields, one: Fields, other: Fields) =>
    !isEqual(one[field], other[field]);
  const changed = choices.filter((fields) => fields.some((field) => isChanged(field, before, edited))).flat();
  const tracked = Object.keys(edited.tracking_props) as (keyof ProductSchedule['tracking_props'])[];
  const props = tracked.filter((field) => isChanged(field, before.tracking_props, edited.tracking_props));
  return {
    ...latest,
    ...Object.fromEntries(changed.map((field) => [field, edited[field]])),
    tracking_props: {
      ...latest.tracking_props,
      ...Object.fromEntries(props.map((field) => [field, edited.tracking_props[field]])),
    },
  };
}
