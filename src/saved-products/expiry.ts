import { addMonths, dateOf, dayOf, type Day } from '@/platform/clock/calendarDays';
import { localDate } from '@/platform/clock/dayClock';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

type ExpiryDates = Partial<Pick<SavedProduct, 'opening' | 'expiration' | 'pao'>>;

const midnight = 'T00:00:00.000Z';

/** The server stores a date as its midnight in UTC, whatever the user's time zone. */
export const storedDate = (date: string): string => date + midnight;

/**
 * The date that the user entered. Earlier versions stored the time of entry, which is read in the local time zone.
 */
export const enteredDate = (stored: string): string =>
  stored.endsWith(midnight) ? stored.slice(0, -midnight.length) : localDate(stored);

/** Counts whole days: tomorrow is one day away at any hour of today. */
const daysUntil = (day: Day, now: Date) => day - dayOf(localDate(now));

/** Days until a product expires, negative once it has; null when its dates don't tell. */
export function determineExpiration({ opening, expiration, pao }: ExpiryDates, now = new Date()) {
  const months = Number(pao);
  const isOpen = opening && months > 0;
  const day = dayOf(enteredDate((isOpen ? opening : expiration) ?? ''));
  return Number.isNaN(day) ? null : daysUntil(isOpen ? addMonths(day, months) : day, now);
}

export interface ShelfRow extends SavedProduct {
  /** Days until the product expires; only set on the shelf. */
  daysToExpire?: number | null;
}

/** The products of the shelf by their expiry, the earliest first; those without a date come last. */
export function shelfOrder(products: readonly SavedProduct[], now = new Date()): ShelfRow[] {
  const rows = products.map((product) => ({ ...product, daysToExpire: determineExpiration(product, now) }));
  return rows.sort((one, other) => (one.daysToExpire ?? Infinity) - (other.daysToExpire ?? Infinity) || 0);
}

export type ExpiryDate = 'opening' | 'expiration';

const monthsFrom = (now: Date, months: number) => dateOf(addMonths(dayOf(localDate(now)), months));

/** The date at which a picker opens when none has been entered. */
export const firstDate = (type: ExpiryDate, now = new Date()): string =>
  monthsFrom(now, type === 'opening' ? 0 : 6);

export const latestDate = (type: ExpiryDate, now = new Date()): string =>
  monthsFrom(now, type === 'opening' ? 0 : 60);

/** The text key that says why a date is refused; undefined for a valid date. */
export function refusalOf(type: ExpiryDate, date: string, now = new Date()) {
  const days = daysUntil(dayOf(date), now);
  if (type === 'opening') return days >= 1 ? 'expirationFuture' : undefined;
  return days <= -1 ? 'expirationExpired' : undefined;
}

/**
 * Reads a typed number of months after opening: 0 for an empty text, null without a number, undefined when it is
 * negative.
 */
export function readMonths(text: string): number | null | undefined {
  const months = Number.parseInt(text || '0', 10);
  if (Number.isNaN(months)) return null;
  return months < 0 ? undefined : months;
}
