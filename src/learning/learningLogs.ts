import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import {
  getProgramLogs,
  type LessonLog,
  type ProgramLog,
  type QuizLog,
} from '@/server-access/endpoints/learningLogs';
import { lessonLogsQuery, quizLogsQuery } from '@/server-access/referenceQueries';

/**
 * What a lesson's log is about. The entries of a video course and the lessons of the guided program are counted apart,
 * so that lesson 7 of one isn't lesson 7 of the other; only the former have a `program_id`.
 */
export interface LessonOf {
  lesson_id: number;
  program_id?: number | null;
}

export const isOfLesson =
  ({ lesson_id, program_id = null }: LessonOf) =>
  (log: LessonLog): boolean =>
    log.lesson_id === lesson_id && (log.program_id ?? null) === program_id;

export const programLogsQuery = () => ({
  queryKey: ['program_logs'],
  queryFn: async (): Promise<ProgramLog[]> => (await getProgramLogs()).data.log_program_progresses ?? [],
  // A program may have been started on another phone, or by the web site.
  staleTime: 0,
  gcTime: 0,
});

export const useGetLessonsLog = () => useQuery(lessonLogsQuery());
export const useGetQuizLog = () => useQuery(quizLogsQuery());
export const useGetProgramLogs = () => useQuery(programLogsQuery());

export const useLessonLog = (lesson: LessonOf): LessonLog | undefined =>
  useQuery({ ...lessonLogsQuery(), select: (logs) => logs.find(isOfLesson(lesson)) }).data;

export const useQuizLog = (quiz_id: number | undefined): QuizLog | undefined =>
  useQuery({ ...quizLogsQuery(), select: (logs) => logs.find((log) => log.quiz_id === quiz_id) }).data;

/** Of two logs of one program the later one counts. */
export const useProgramsLog = (program_id: number): ProgramLog | undefined =>
  useQuery({
    ...programLogsQuery(),
    select: (logs) => logs.findLast((log) => log.program_id === program_id),
  }).data;

/** The lessons of a video course that the user has opened. */
export function useGetLessonsIdLog(program_id: number | undefined): ReadonlySet<number> {
  const { data: logs } = useGetLessonsLog();
  return useMemo(
    () => new Set(logs?.filter((log) => log.program_id === program_id).map(({ lesson_id }) => lesson_id)),
    [logs, program_id],
  );
}

/** What the user has completed of the guided program, by the kinds of its items. */
export function useGetAllLogs(): Record<'program_lesson' | 'quiz', ReadonlySet<number>> {
  const { data: lessons } = useGetLessonsLog();
  const { data: quizzes } = useGetQuizLog();
  return useMemo(
    () => ({
      program_lesson: new Set(
        lessons?.filter((log) => log.completed && !log.program_id).map(({ lesson_id }) => lesson_id),
      ),
      quiz: new Set(quizzes?.filter((log) => log.completed).map(({ quiz_id }) => quiz_id)),
    }),
    [lessons, quizzes],
  );
}
