import dayjs from 'dayjs';

import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

type ExpiryDates = Partial<Pick<SavedProduct, 'opening' | 'expiration' | 'pao'>>;

/** From day to day: tomorrow is one day away at any hour of today. */
const daysUntil = (moment: dayjs.ConfigType, now: Date) =>
  dayjs(moment).startOf('day').diff(dayjs(now).startOf('day'), 'day');

/** Days until a product expires, negative once it has; null when its dates don't tell. */
export function determineExpiration({ opening, expiration, pao }: ExpiryDates, now = new Date()) {
  const months = Number(pao);
  const expiry = opening && months > 0 ? dayjs(opening).add(months, 'month') : dayjs(expiration ?? null);
  return expiry.isValid() ? daysUntil(expiry, now) : null;
}

export interface ShelfRow extends SavedProduct {
  /** Only on the shelf. */
  daysToExpire?: number | null;
}

/** What expires first stands first; what has no date comes last. */
export function shelfOrder(products: readonly SavedProduct[], now = new Date()): ShelfRow[] {
  const rows = products.map((product) => ({ ...product, daysToExpire: determineExpiration(product, now) }));
  return rows.sort((one, other) => (one.daysToExpire ?? Infinity) - (other.daysToExpire ?? Infinity) || 0);
}

export type ExpiryDate = 'opening' | 'expiration';

/** The day that a date's picker begins with, while there is none. */
export const firstDate = (type: ExpiryDate, now = new Date()): dayjs.Dayjs =>
  type === 'opening' ? dayjs(now) : dayjs(now).add(6, 'month');

export const latestDate = (type: ExpiryDate, now = new Date()): dayjs.Dayjs =>
  type === 'opening' ? dayjs(now) : dayjs(now).add(5, 'year');

/** A chosen day "YYYY-MM-DD" at the time of day of another moment, as the server keeps it. */
export const momentOn = (day: string, time: dayjs.Dayjs): string =>
  dayjs(`${day}T${time.format('HH:mm:ss.SSS')}`).toISOString();

/** The text that says why a date can't be taken. */
export function refusalOf(type: ExpiryDate, moment: string, now = new Date()) {
  const days = daysUntil(moment, now);
  if (type === 'opening') return days >= 1 ? 'expirationFuture' : undefined;
  return days <= -1 ? 'expirationExpired' : undefined;
}

/** The months after opening that somebody typed: none is 0, a text without a number null, and less than none no answer. */
export function readMonths(text: string): number | null | undefined {
  const months = Number.parseInt(text || '0', 10);
  if (Number.isNaN(months)) return null;
  return months < 0 ? undefined : months;
}
