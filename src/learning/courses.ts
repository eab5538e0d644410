import type { Program } from '@/server-access/endpoints/programs';

/** One lesson of a video course. */
export interface CourseEntry {
  id: number;
  title: string;
  extra?: { duration?: string; video_id?: string } | null;
}

/** A place in the schedule can be empty while its lesson is still being made. */
export const lessonsOf = (course: Program | undefined): CourseEntry[] =>
  ((course?.schedule ?? []) as (CourseEntry | null)[]).filter((entry) => entry !== null);

/** How many of the lessons the user has opened, in whole per cent. */
export const progressOf = (lessons: readonly CourseEntry[], opened: ReadonlySet<number>): number =>
  Math.round((lessons.filter(({ id }) => opened.has(id)).length / Math.max(lessons.length, 1)) * 100);
