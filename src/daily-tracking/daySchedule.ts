import {
  processRoutinePreviewData,
  type LoggedProduct,
  type PreviewProduct,
  type PreviewSection,
} from '@/routine-core/logs/routineLog';
import type { FutureScheduleEntry } from '@/routine-core/store/routineProduct';

/** A product of a day: from the log, which says whether it was used, or from the schedule. */
export type PreviewEntry = PreviewProduct | FutureScheduleEntry;

export interface PreviewStep {
  /** Missing for products without a time of day, which are shown without steps. */
  step?: string;
  products: PreviewEntry[];
}

export interface DaySection {
  title: PreviewSection['title'];
  steps: PreviewStep[];
}

/** Steps in the order in which they first occur. */
function inSteps(entries: readonly PreviewEntry[]): PreviewStep[] {
  const steps = new Map<string, PreviewEntry[]>();
  for (const entry of entries) {
    const step = entry.step || 'unknown';
    steps.set(step, [...(steps.get(step) ?? []), entry]);
  }
  return [...steps].map(([step, products]) => ({ step, products }));
}

/** What was due on a day, by its log. */
export const loggedSections = (products: readonly LoggedProduct[]): DaySection[] =>
  processRoutinePreviewData(products).map(({ title, data }) => ({ title, steps: inSteps(data) }));

/** What is due on a day, by the schedule. A product for both halves stands in both. */
export function scheduledSections(entries: readonly FutureScheduleEntry[]): DaySection[] {
  const unscheduled = entries.filter(({ am, pm }) => !am && !pm);
  return [
    { title: 'amList', steps: inSteps(entries.filter(({ am }) => am)) },
    { title: 'pmList', steps: inSteps(entries.filter(({ pm }) => pm)) },
    { title: 'unscheduled', steps: unscheduled.length > 0 ? [{ products: unscheduled }] : [] },
  ];
}

interface Moment {
  today: string;
  isEvening: boolean;
  /** Whether any product of the day's evening was used already. */
  hasEveningBegun: boolean;
}

/** Whether a product counts as used or missed by now; in the morning, one for the evening doesn't yet. */
export function isDecided(
  { am, pm }: Pick<PreviewEntry, 'am' | 'pm'>,
  day: string,
  { today, isEvening, hasEveningBegun }: Moment,
): boolean {
  if (day !== today) return day < today;
  return pm ? isEvening || hasEveningBegun : am;
}
