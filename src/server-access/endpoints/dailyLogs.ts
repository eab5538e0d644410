import { apiPath, strapiClient } from '../strapiClient';
import type { StrapiQuery } from '../queryString';
import type { Answer, Collection, Single, Stored } from './answers';

/** What every log of a day holds: whose it is, and the local day "YYYY-MM-DD". */
export interface DailyLog extends Stored {
  user_id: number;
  log_date: string;
}

export interface RoutineLog extends DailyLog {
  routine?: number | null;
  routine_id?: number | null;
  routine_log?: unknown;
  product_log?: unknown;
}

export interface NoteLog extends DailyLog {
  note: string;
}

export interface MoodLog extends DailyLog {
  rating: string;
}

export interface SkinRatingLog extends DailyLog {
  /** How the skin was rated, from 1 to 6. */
  rating: number;
  skin_tags: string[];
}

export interface LogSelection {
  user_id: number | null;
  page?: number;
  pageSize?: number;
  today?: string;
}

/** "basic" reads pages of all logs, "today" those of one day. */
export type LogMode = 'basic' | 'today';

const get = <Log>(collection: string, selection: LogSelection, mode: string, day?: string) =>
  strapiClient.get<Collection<Log>>(collection, logQuery(selection, mode, day));

const create = <Log>(collection: string, data: Partial<Log>): Answer<Single<Log>> =>
  strapiClient.post(`${collection}/`, { data });

const update = <Log>(collection: string, id: number, data: Partial<Log>): Answer<Single<Log>> =>
  strapiClient.put(apiPath`${collection}/${id}`, { data });

const remove = (collection: string, id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`${collection}/${id}`);

const routineLogs = 'log-tracker-routines';
export const getRoutineLogByDate = async (selection: LogSelection, mode: LogMode, day?: string) => {
  if (mode !== 'basic' && mode !== 'today') throw new Error(`Invalid mode: ${String(mode)}`);
  return get<RoutineLog>(routineLogs, selection, mode, day);
};
export const routineLogCreate = (log: Partial<RoutineLog>) => create(routineLogs, log);
export const routineLogUpdate = (id: number, log: Partial<RoutineLog>) => update(routineLogs, id, log);

const notes = 'log-routine-notes';
export const getNotesByDate = (selection: LogSelection, mode: LogMode = 'today', day?: string) =>
  get<NoteLog>(notes, selection, mode, day);
export const noteLogCreate = (log: Partial<NoteLog>) => create(notes, log);
export const noteLogUpdate = (id: number, log: Partial<NoteLog>) => update(notes, id, log);
export const noteLogDelete = (id: number) => remove(notes, id);

const moods = 'log-mood-ratings';
export const getMoodLogsByDate = (selection: LogSelection, mode: LogMode = 'today', day?: string) =>
  get<MoodLog>(moods, selection, mode, day);
export const moodLogCreate = (log: Partial<MoodLog>) => create(moods, log);
export const moodLogUpdate = (id: number, log: Partial<MoodLog>) => update(moods, id, log);
export const moodLogDelete = (id: number) => remove(moods, id);

const skinRatings = 'log-skin-ratings';
export const getSkinRatingLogsByDate = (selection: LogSelection, mode: LogMode = 'today', day?: string) =>
  get<SkinRatingLog>(skinRatings, selection, mode, day);
export const skinLogCreate = (log: Partial<SkinRatingLog>) => create(skinRatings, log);
export const skinLogUpdate = (id: number, log: Partial<SkinRatingLog>) => update(skinRatings, id, log);
export const skinLogDelete = (id: number) => remove(skinRatings, id);

function logQuery({ user_id, page, pageSize, today }: LogSelection, mode: string, day?: string): StrapiQuery {
  const sort = { id: 'desc' } as const;
  if (mode === 'today') {
    const log_date = { $eq: today ?? day ?? new Date().toISOString().slice(0, 10) };
    return { filters: { user_id, log_date }, sort };
  }
  return { filters: { user_id }, pagination: { page, pageSize }, sort };
}
