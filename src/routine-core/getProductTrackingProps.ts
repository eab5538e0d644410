import type { SpecialIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import { findStepCategory } from '@/product-knowledge/routine-steps/routineStepOfProduct';
import type { TrackingProps } from '@/server-access/endpoints/routines';

type WaitingTimes = SpecialIngredientsData['highestWaitingTimeData'] | null;

/** The longest that an ingredient of a product asks to wait before the next step. */
export const ingredientWaitingTime = (waitingTimes?: WaitingTimes) =>
  (waitingTimes?.[0]?.waitingTimeMinutes ?? 0) * 60_000;

/** How a product of a sub-step is applied; what the catalogue of steps says counts more than its ingredients. */
export function getProductTrackingProps(
  subStep?: string | null,
  waitingTimes?: WaitingTimes,
): Partial<TrackingProps> {
  const known = findStepCategory(subStep)?.data.find(({ step }) => step === subStep);
  const wait_time = ingredientWaitingTime(waitingTimes);
  if (!known) return { duration: 30_000, wait_time, amount_key: 'drops', exclude: false };
  const { amount_key, advice, duration } = known;
  return { amount_key, advice, duration, wait_time: known.wait_time ?? wait_time };
}
