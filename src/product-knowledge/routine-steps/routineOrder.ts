import { findStepCategory } from './routineStepOfProduct';

/** The steps in the order in which they are applied. */
export const routineOrder = [
  { step: 'makeup_removal', is_main: false },
  { step: 'cleansing', is_main: true },
  { step: 'exfoliation', is_main: false },
  { step: 'toning', is_main: false },
  { step: 'treatment', is_main: false },
  { step: 'masks_packs', is_main: false },
  { step: 'eye_care', is_main: false },
  { step: 'moisturizing', is_main: true },
  { step: 'protection', is_main: true },
] as const;

interface StepOfProduct {
  step?: string | null;
  sub_step?: string | null;
}

/** A product's place in the order of use: by step, within a step by kind. Products without a step come last. */
function placeOnSkin({ step, sub_step }: StepOfProduct = {}): number {
  // A clay mask comes early: it is washed off, and would take the serum along.
  const comesWith = sub_step === 'clay_mask' ? 'exfoliation' : step;
  const place = routineOrder.findIndex((one) => one.step === comesWith);
  if (place < 0) return routineOrder.length;
  const kinds = findStepCategory(sub_step)?.data ?? [];
  return place + kinds.findIndex((kind) => kind.step === sub_step) / 10;
}

export const inOrderOfSteps = <Item>(
  items: readonly Item[],
  stepOf: (item: Item) => StepOfProduct | undefined,
) => items.toSorted((one, other) => placeOnSkin(stepOf(one)) - placeOnSkin(stepOf(other)));

/** Puts a new product where its step belongs in an order that may have been made by hand. */
export function withNewcomer(
  order: readonly number[],
  id: number,
  stepOf: (id: number) => StepOfProduct | undefined,
): number[] {
  const place = placeOnSkin(stepOf(id));
  const before = order.findLastIndex((other) => placeOnSkin(stepOf(other)) <= place);
  return order.toSpliced(before + 1, 0, id);
}

/** Puts each new product where its step belongs; those that the order has already stay in their places. */
export const withNewcomers = (
  order: readonly number[],
  ids: readonly number[],
  stepOf: (id: number) => StepOfProduct | undefined,
): number[] => ids.reduce((all, id) => (all.includes(id) ? all : withNewcomer(all, id, stepOf)), [...order]);
