import { limitMet } from './limitMet';

/** How many records of a kind one user can have: more than anybody needs in ten years of daily use. */
const mostRecords: Readonly<Record<string, number>> = {
  // What a user added to the catalogue: it stays when its submission is deleted, and so it counts by itself.
  'product-filters': 500,
  eans: 2000,
  // Everybody reads these.
  'compare-products': 1000,
  'product-reviews': 3000,
  files: 2000,
  'message-users': 500,
  'submitted-products': 500,
  'user-routines': 200,
  'user-routines-products': 2000,
  'user-saved-lists': 200,
  'user-saved-products': 3000,
};
/** Of everything else, which is written down as it happens, within a year: forty a day. */
export const mostLogs = 15_000;

/**
 * Of all records of a kind that were written within a year: a thousand scans of products, or a page of notes a day.
 * Whoever filters or sorts them reads them all.
 */
const mostBytes = 8_000_000;
/** Nobody's diary may ever be full: a day with eighty products, used in the morning and in the evening, takes 20 KB. */
const mostBytesOfRoutine = 20_000_000;
export const year = 365 * 86_400_000;

/** Of logs, those that were written within the last year count. */
export const isLog = (collection: string) => !(collection in mostRecords);

export interface OwnRecords {
  count: number;
  bytes: number;
}

export function refuseTooMany(collection: string, { count, bytes }: OwnRecords) {
  const most = collection === 'log-tracker-routines' ? mostBytesOfRoutine : mostBytes;
  if (count > (mostRecords[collection] ?? mostLogs) || bytes > most)
    throw limitMet('records', 'You have as many of these as Velora can keep.');
}
