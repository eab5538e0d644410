import dayjs, { type ManipulateType } from 'dayjs';

export type Frequency = 'once' | 'daily' | 'weekly';

export interface DeliveryTime {
  /** "08:30 PM" or "20:30"; by default the present time of day. */
  timeOfDay?: string;
  frequency?: Frequency;
  /** The time from today until the first delivery, such as {days: 3}. */
  dateOffset?: Partial<Record<ManipulateType, number>>;
  /** The date of the first delivery as "YYYY-MM-DD", in place of an offset. */
  onDate?: string;
}

const wrongTime = 'Invalid timeOfDay format. Use "hh:mm A" or "HH:mm".';
const wrongDate = 'Invalid onDate format. Use "YYYY-MM-DD".';

function readTime(text: string, isExact: boolean): { hour: number; minute: number } {
  const found = /^(\d{1,2}):(\d{2})(?: ?(AM|PM))?$/i.exec(text.trim());
  const [hour, minute, half] = [Number(found?.[1]), Number(found?.[2]), found?.[3]?.toUpperCase()];
  const isTime = minute < 60 && (half ? hour >= 1 && hour <= 12 : hour < 24);
  if (!isTime || (isExact && found?.[1]?.length !== 2)) throw new Error(wrongTime);
  return { hour: half ? (hour % 12) + (half === 'PM' ? 12 : 0) : hour, minute };
}

/** When a reminder comes first. A time that has passed today means tomorrow, or the next week. */
export function firstDelivery(
  { timeOfDay, frequency = 'once', dateOffset, onDate }: DeliveryTime,
  now = new Date(),
): Date {
  const day = onDate ? dayjs(onDate) : dayjs(now);
  // dayjs turns 30 February into 2 March, so the date is compared again.
  if (onDate && day.format('YYYY-MM-DD') !== onDate) throw new Error(wrongDate);
  const { hour, minute } = timeOfDay
    ? readTime(timeOfDay, Boolean(onDate))
    : { hour: now.getHours(), minute: now.getMinutes() };
  const second = onDate && !timeOfDay ? now.getSeconds() : 0;
  let first = day.hour(hour).minute(minute).second(second).millisecond(0);
  if (!onDate) {
    for (const [unit, count] of Object.entries(dateOffset ?? {}))
      first = first.add(count, unit as ManipulateType);
  }
  if (!first.isBefore(now)) return first.toDate();
  if (onDate && frequency === 'once') throw new Error("onDate is in the past and frequency is 'once'.");
  return first.add(1, frequency === 'weekly' ? 'week' : 'day').toDate();
}
