import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';

import type { LessonLog, ProgramLog, QuizLog } from '@/server-access/endpoints/learningLogs';
import { lessonLogsQuery, quizLogsQuery } from '@/server-access/referenceQueries';

import type { Progress, ProgressByKind } from './guidedProgram';
import { phaseLogsQuery, programLogsQuery, type LogKind, type LogKinds } from './logKinds';
import { learningLogs, withLog, type LessonOf } from './logWrites';

/** The server's logs, merged with those that still wait in the outbox. */
function useWithUnsent<Kind extends LogKind>(kind: Kind, query: UseQueryResult<LogKinds[Kind][]>) {
  const unsent = learningLogs.useAll();
  const { data: logs } = query;
  const data = useMemo(
    () =>
      logs &&
      unsent
        .filter(({ content }) => content.kind === kind)
        .reduce((known, { content }) => withLog(known, content), logs),
    [logs, unsent, kind],
  );
  return { ...query, data };
}

export const useGetLessonsLog = () => useWithUnsent('lesson', useQuery(lessonLogsQuery()));
export const useGetQuizLog = () => useWithUnsent('quiz', useQuery(quizLogsQuery()));
export const useGetProgramLogs = () => useWithUnsent('program', useQuery(programLogsQuery()));
export const useGetLogPhaseLogs = () => useWithUnsent('phase', useQuery(phaseLogsQuery()));

/** The log of a lesson; undefined while the logs load and if there is none. */
export const useLessonLog = ({ lesson_id, program_id }: LessonOf): LessonLog | undefined =>
  useGetLessonsLog().data?.find(
    (log) => log.lesson_id === lesson_id && (log.program_id ?? undefined) === program_id,
  );

export const useQuizLog = (quiz_id: number): QuizLog | undefined =>
  useGetQuizLog().data?.find((log) => log.quiz_id === quiz_id);

/** The log of a program; if there are several, the last one counts. */
export const useProgramsLog = (program_id: number): ProgramLog | undefined =>
  useGetProgramLogs().data?.findLast((log) => log.program_id === program_id);

/** The ids of the opened lessons of a video course; undefined while the logs load. */
export function useGetLessonsIdLog(program_id: number | undefined): ReadonlySet<number> | undefined {
  const { data: logs } = useGetLessonsLog();
  return useMemo(
    () =>
      logs && new Set(logs.filter((log) => log.program_id === program_id).map(({ lesson_id }) => lesson_id)),
    [logs, program_id],
  );
}

/** Progress by lesson or quiz; if one has several logs, the first counts, since that one is updated. */
const progressBy = <Log extends LessonLog | QuizLog>(logs: readonly Log[], idOf: (log: Log) => number) =>
  new Map(
    logs
      .toReversed()
      .map((log): [number, Progress] => [idOf(log), log.completed ? 'completed' : 'inProgress']),
  );

/**
 * The user's progress in the guided program, by the kind of task. Undefined while it loads, because an empty list would
 * say that nothing has been done.
 */
export function useGetAllLogs(): ProgressByKind | undefined {
  const { data: lessons } = useGetLessonsLog();
  const { data: quizzes } = useGetQuizLog();
  return useMemo(
    () =>
      lessons &&
      quizzes && {
        program_lesson: progressBy(
          lessons.filter((log) => !log.program_id),
          ({ lesson_id }) => lesson_id,
        ),
        quiz: progressBy(quizzes, ({ quiz_id }) => quiz_id),
      },
    [lessons, quizzes],
  );
}
