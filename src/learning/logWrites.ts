import { partialMatchKey } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';

import { accessTo, type AnyLog, type LogKind, type LogKinds } from './logKinds';

/** A log in the outbox, with the user's latest progress. */
export interface SaidLog {
  kind: LogKind;
  /** The fields that identify a log, such as the id of its lesson or quiz. */
  about: object;
  start_date: string;
  /** The fields that have changed since the server's last answer. */
  fields: object;
}

const isAbout = (about: object) => (log: AnyLog) =>
  Object.entries(about).every(([field, value]) => (log[field as never] ?? null) === value);

/** Adds the user's latest progress to a list of logs. */
export function withLog<Log extends AnyLog>(
  logs: readonly Log[],
  { about, start_date, fields }: SaidLog,
  answer?: object,
): Log[] {
  const known = logs.find(isAbout(about));
  const log = { id: -1, ...about, start_date, ...known, ...fields, ...answer } as Log;
  return known ? logs.map((other) => (other === known ? log : other)) : [...logs, log];
}

export const learningLogs = createOutbox<SaidLog, AnyLog>({
  kind: 'learningLogs',
  async send({ kind, about, start_date, fields }) {
    const { queryKey, read, create, update } = accessTo(kind);
    const isKnown = (log: AnyLog) => log.id > 0 && isAbout(about)(log);
    const cached = queryClient.getQueryData<AnyLog[]>(queryKey);
    // Looks on the server too: another phone may have created the log, and a duplicate would be counted twice.
    const known = cached?.find(isKnown) ?? (await read()).find(isKnown);
    const body = { user_id: userDetails.getState().user_strapi_id ?? undefined, ...fields };
    const sent = known ? update(known.id, body) : create({ ...about, start_date, ...body });
    return (await sent).data.data;
  },
  changes: (said, answer) => [
    changeOf<AnyLog[]>(accessTo(said.kind).queryKey, (logs) => withLog(logs, said, answer)),
  ],
  // A list that was requested before this write may arrive after it, without the change: then it is fetched again.
  refetch: ({ kind, about, fields }) => {
    const { queryKey } = accessTo(kind);
    const log = queryClient.getQueryData<AnyLog[]>(queryKey)?.find(isAbout(about));
    return partialMatchKey([log], [fields]) ? [] : [queryKey];
  },
});

type Fields<Kind extends LogKind> = Partial<Omit<LogKinds[Kind], 'id' | 'user_id'>>;

/**
 * Adds changed fields to a log in the outbox. It is sent by `learningLogs.send` with the returned key, or when the
 * outbox next retries.
 */
function keep(kind: LogKind, about: object, fields: object): string {
  const key = [kind, ...Object.values(about)].join('-');
  const { fields: unsent, start_date = localDate() } = learningLogs.get(key)?.content ?? {};
  return learningLogs.keep({ kind, about, start_date, fields: { ...unsent, ...fields } }, { key });
}

/** Identifies the log of a lesson; `program_id` is set for lessons of video courses only. */
export interface LessonOf {
  lesson_id: number;
  program_id?: number;
}

/**
 * Saves a lesson's progress: creates its log, or updates the given fields. If sending fails, the outbox tells the user
 * and retries later, and the promise rejects.
 */
export const saveLessonLog = ({ lesson_id, program_id }: LessonOf, fields: Fields<'lesson'> = {}) =>
  learningLogs.send(
    keep(
      'lesson',
      { lesson_id, program_id: program_id ?? null },
      program_id === undefined ? { program_lesson: lesson_id, ...fields } : fields,
    ),
  );

export const keepQuizLog = (quiz_id: number, fields: Fields<'quiz'> = {}) =>
  keep('quiz', { quiz_id }, { quiz: quiz_id, ...fields });

export const saveQuizLog = (quiz_id: number, fields?: Fields<'quiz'>) =>
  learningLogs.send(keepQuizLog(quiz_id, fields));

/** Sends a quiz log that was kept in the outbox, if there is one. */
export const sendQuizLog = (quiz_id: number) => learningLogs.send(`quiz-${quiz_id}`);

export const saveProgramLog = (program_id: number, fields: Fields<'program'> = {}) =>
  learningLogs.send(keep('program', { program_id }, { program: program_id, ...fields }));

/** Marks a task of the practice as done; opening it again changes nothing. */
export const saveLogPhase = (log_phase_id: number) =>
  learningLogs.send(keep('phase', { log_phase_id }, { log_phase: log_phase_id, completed: true }));
