import { queryOptions, type QueryKey } from '@tanstack/react-query';

import type { Answer, Single } from '@/server-access/endpoints/answers';
import {
  getLessonLogs,
  getPhaseLogs,
  getProgramLogs,
  getQuizLogs,
  lessonLogCreate,
  lessonLogUpdate,
  logPhaseLogCreate,
  logPhaseLogUpdate,
  programLogCreate,
  programLogUpdate,
  quizLogCreate,
  quizLogUpdate,
  type LessonLog,
  type PhaseLog,
  type ProgramLog,
  type QuizLog,
} from '@/server-access/endpoints/learningLogs';
import { lessonLogsQuery, quizLogsQuery } from '@/server-access/referenceQueries';

/** The logs of the user's progress: one for each lesson, quiz, program and day of practice. */
export interface LogKinds {
  lesson: LessonLog;
  quiz: QuizLog;
  program: ProgramLog;
  phase: PhaseLog;
}
export type LogKind = keyof LogKinds;

const readProgramLogs = async () => (await getProgramLogs()).data.log_program_progresses ?? [];

export const programLogsQuery = () =>
  queryOptions({
    queryKey: ['program_logs'],
    queryFn: readProgramLogs,
    // Never cached, because a program may have been started on another device.
    staleTime: 0,
    gcTime: 0,
  });

const readPhaseLogs = async () => (await getPhaseLogs()).data.log_log_phases ?? [];

export const phaseLogsQuery = () => queryOptions({ queryKey: ['log_phase'], queryFn: readPhaseLogs });

interface LogAccess<Log> {
  queryKey: QueryKey;
  /** Reads the logs from the server, past the cache. */
  read: () => Promise<Log[]>;
  create: (log: Partial<Log>) => Answer<Single<Log>>;
  update: (id: number, log: Partial<Log>) => Answer<Single<Log>>;
}

const logAccess: { [Kind in LogKind]: LogAccess<LogKinds[Kind]> } = {
  lesson: {
    queryKey: lessonLogsQuery().queryKey,
    read: async () => (await getLessonLogs()).data.log_program_lessons ?? [],
    create: lessonLogCreate,
    update: lessonLogUpdate,
  },
  quiz: {
    queryKey: quizLogsQuery().queryKey,
    read: async () => (await getQuizLogs()).data.log_quizzes ?? [],
    create: quizLogCreate,
    update: quizLogUpdate,
  },
  program: {
    queryKey: programLogsQuery().queryKey,
    read: readProgramLogs,
    create: programLogCreate,
    update: programLogUpdate,
  },
  phase: {
    queryKey: phaseLogsQuery().queryKey,
    read: readPhaseLogs,
    create: ({ start_date: log_date, ...log }) => logPhaseLogCreate({ log_date, ...log }),
    update: logPhaseLogUpdate,
  },
};

/** The type of a log in code that handles all kinds alike. */
export type AnyLog = LogKinds[LogKind];
export const accessTo = (kind: LogKind) => logAccess[kind] as LogAccess<AnyLog>;
