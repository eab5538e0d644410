import type { QueryKey } from '@tanstack/react-query';

import type { Answer, Collection, Single, Stored } from '@/server-access/endpoints/answers';
import {
  getMoodLogsByDate,
  getNotesByDate,
  getSkinRatingLogsByDate,
  moodLogCreate,
  moodLogDelete,
  moodLogUpdate,
  noteLogCreate,
  noteLogDelete,
  noteLogUpdate,
  skinLogCreate,
  skinLogDelete,
  skinLogUpdate,
  type DailyLog,
  type LogMode,
  type LogSelection,
  type MoodLog,
  type NoteLog,
  type SkinRatingLog,
} from '@/server-access/endpoints/dailyLogs';

/** What a user can log of a day, under the name by which the day's statistics count it. */
export interface LogKinds {
  skin_ratings: SkinRatingLog;
  moods: MoodLog;
  notes: NoteLog;
}
export type LogKind = keyof LogKinds;

/** The fields that the user fills in; the server adds the others. */
export type LogFields<Kind extends LogKind = LogKind> = Kind extends LogKind
  ? Omit<LogKinds[Kind], keyof Stored | 'user_id'>
  : never;

interface LogAccess<Log extends DailyLog> {
  /** All logs, page by page. */
  pagesKey: QueryKey;
  dayKey: (day: string) => QueryKey;
  read: (selection: LogSelection, mode: LogMode) => Answer<Collection<Log>>;
  create: (log: Partial<Log>) => Answer<Single<Log>>;
  update: (id: number, log: Partial<Log>) => Answer<unknown>;
  remove: (id: number) => Answer<unknown>;
}

export const logAccess: { [Kind in LogKind]: LogAccess<LogKinds[Kind]> } = {
  skin_ratings: {
    pagesKey: ['skin_ratings_scroll'],
    dayKey: (day) => ['skin_ratings_today', day],
    read: getSkinRatingLogsByDate,
    create: skinLogCreate,
    update: skinLogUpdate,
    remove: skinLogDelete,
  },
  moods: {
    pagesKey: ['mood_logs'],
    dayKey: (day) => ['mood_logs_today', day],
    read: getMoodLogsByDate,
    create: moodLogCreate,
    update: moodLogUpdate,
    remove: moodLogDelete,
  },
  notes: {
    pagesKey: ['notes_logs_scroll'],
    dayKey: (day) => ['notes_logs', day],
    read: getNotesByDate,
    create: noteLogCreate,
    update: noteLogUpdate,
    remove: noteLogDelete,
  },
};

/** Access to logs of any kind, for code that treats all kinds alike. */
export const accessTo = (kind: LogKind) => logAccess[kind] as unknown as LogAccess<DailyLog>;
