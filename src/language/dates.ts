import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(localizedFormat);

type DateInput = Date | number | string;

/** The local date as "7-3-2026": day, month, year. */
export function getDate(date: Date): string {
  return [date.getDate(), date.getMonth() + 1, date.getFullYear()].join('-');
}

/** "2026-03-07T18:30:00.000Z" as "2026-03-07 18:30:00", in the time zone in which it is written. */
export function formatDate(dateTime?: string): string | undefined {
  if (!dateTime) return undefined;
  const [date, time = ''] = dateTime.split('T');
  return `${date} ${time.split('.')[0]}`;
}

export const transformDate = formatDate;

/** The date in words of the interface language, such as "March 7, 2026". */
export const formatDateToFull = (date: DateInput): string => dayjs(date).format('LL');

/** With the month cut short, such as "Mar 7, 2026": for captions and narrow rows. */
export const formatDateBriefly = (date: DateInput): string => dayjs(date).format('ll');

export const formatDateToFullTime = (date: DateInput): string => dayjs(date).format('LLL');

/** Without the year, in the order of the language: "January 1", "1 de enero", "1. Januar". */
export const formatDayAndMonth = (date: DateInput, month: 'long' | 'short' = 'long'): string =>
  new Intl.DateTimeFormat(dayjs.locale(), { month, day: 'numeric' }).format(dayjs(date).toDate());

/** A weekday's short name, from 0 for Monday: "Wed", "mié", "Mi", and "W", "X", "M" when narrow. */
export const formatWeekday = (weekday: number, width: 'short' | 'narrow'): string =>
  new Intl.DateTimeFormat(dayjs.locale(), { weekday: width }).format(new Date(2024, 0, 1 + weekday));

/** In figures, such as "03/07/2026". */
export const formatDateInFigures = (date: DateInput): string => dayjs(date).format('L');

/** In figures, such as "03/07/2026 6:30 PM". */
export const formatDateToShortTime = (date: DateInput): string => dayjs(date).format('L LT');

/** The time of day, such as "6:30 PM". */
export const formatTime = (date: DateInput): string => dayjs(date).format('LT');
