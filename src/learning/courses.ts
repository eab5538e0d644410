import type { Program } from '@/server-access/endpoints/programs';

/** One lesson of a video course. */
export interface CourseEntry {
  id: number;
  title: string;
  extra?: { duration?: string; video_id?: string } | null;
}

/** The lessons of a course, without those that are still being made and are null on the server. */
export const lessonsOf = (course: Program | undefined): CourseEntry[] =>
  ((course?.schedule ?? []) as (CourseEntry | null)[]).filter((entry) => entry !== null);

/** The user's progress in a course: the share of opened lessons in per cent. */
export const progressOf = (lessons: readonly CourseEntry[], opened: ReadonlySet<number>): number =>
  Math.round((lessons.filter(({ id }) => opened.has(id)).length / Math.max(lessons.length, 1)) * 100);
