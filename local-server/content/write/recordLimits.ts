import { limitMet } from './limitMet';

/** How many records of a kind one user can have: more than anybody needs in ten years of daily use. */
const mostRecords: Readonly<Record<string, number>> = {
  // A user's additions to the catalogue: they outlive their submissions, and so need a limit of their own.
  'product-filters': 500,
  eans: 2000,
  // Shared records, which everybody reads.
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
/** The most logs of one kind within a year, forty a day. Logs are all collections without a limit above. */
export const mostLogs = 15_000;

/**
 * The most bytes that a user's records of one kind can take within a year: a thousand scans of products, or a page of
 * notes a day. Filtering or sorting reads them all.
 */
const mostBytes = 8_000_000;
/** The most bytes of a user's routine diary, which may never be full: a day with eighty products takes 20 KB. */
const mostBytesOfRoutine = 20_000_000;
export const year = 365 * 86_400_000;

/** Whether a collection holds logs, of which only those of the last year count. */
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
