import dayjs, { type Dayjs } from 'dayjs';

import { getShape } from '../content/collections/shape';
import type { ContentStore, RecordData } from '../content/contentStore';
import { createRecord } from '../content/write/writeRecords';

/** Writes records as if their owner had used the app at that time. */
export interface AccountWriter {
  store: ContentStore;
  owner: number;
  /** Creates a record and gives its id. */
  create(collection: string, data: RecordData): number;
  /** All records that `work` creates get this moment as their time. */
  at<Result>(moment: Dayjs, work: () => Result): Result;
  /** Local midnight of the first start's day. */
  today: Dayjs;
  /** A time on the day that lies so many days before the first start, by default in the morning. */
  day(daysAgo: number, hour?: number, minute?: number): Dayjs;
}

export function createAccountWriter(store: ContentStore, owner: number, firstStart: number): AccountWriter {
  const today = dayjs(firstStart).startOf('day');
  return {
    store,
    today,
    owner,
    create: (collection, data) => createRecord(store, getShape(collection), data, owner).id,
    at: (moment, work) => store.transactionAt(moment.toISOString(), work),
    day: (daysAgo, hour = 9, minute = 0) => today.subtract(daysAgo, 'day').hour(hour).minute(minute),
  };
}

export const dateOf = (day: Dayjs) => day.format('YYYY-MM-DD');
