import type { DayProductEntry } from '@/routine-core/store/routineProduct';

export interface ChecklistGroup {
  /** Null for products without a step. */
  step: string | null;
  products: DayProductEntry[];
}

/** The products of one half of a day under their steps, both in the order in which they come. */
export function groupBySteps(products: readonly DayProductEntry[]): ChecklistGroup[] {
  const groups = new Map<string | null, DayProductEntry[]>();
  for (const product of products) {
    const step = product.step?.toLowerCase() || null;
    groups.set(step, [...(groups.get(step) ?? []), product]);
  }
  return [...groups].map(([step, members]) => ({ step, products: members }));
}

/** Milliseconds as "90s" or, above that, "1m31s". */
export function formatTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return seconds <= 90 ? `${seconds}s` : `${Math.floor(seconds / 60)}m${seconds % 60}s`;
}
