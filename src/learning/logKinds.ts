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

/** How far the user is with a lesson, a quiz, a program or a day of its practice: one log for each. */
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
    // A program may have been started elsewhere.
    staleTime: 0,
    gcTime: 0,
  });

const readPhaseLogs = async () => (await getPhaseLogs()).data.log_log_phases ?? [];

export const phaseLogsQuery = () => queryOptions({ queryKey: ['log_phase'], queryFn: readPhaseLogs });

interface LogAccess<Log> {
  queryKey: QueryKey;
  /** What the server has now, whatever the cache holds. */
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

/** For code that handles all kinds alike. */
export type AnyLog = LogKinds[LogKind];
export const accessTo = (kind: LogKind) => logAccess[kind] as LogAccess<AnyLog>;
