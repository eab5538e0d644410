import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

/** A session of a module, as the server sends it. */
export interface ProgramSession {
  id: number;
  title: string;
  description?: string | null;
  /** The length of the session, in minutes. */
  duration?: number | null;
  lessons?: SessionItem[] | null;
}

interface SessionItem {
  id: number;
  program_lesson?: ProgramLessonRecord | null;
  lesson_quiz?: ContentQuiz | null;
}

export interface ProgramLessonRecord {
  id: number;
  title: string;
  description?: string | null;
  /** Not an address: "faq" and "cheatsheet" mark lessons to read, everything else is a video. */
  thumbnail_url?: string | null;
  mux_video?: LessonVideo | null;
  /** The speakers of the lesson, its host first. */
  speakers?: LessonSpeaker[] | null;
  extra?: FaqEntry[] | { postIds?: ReadingMaterial[] | null } | null;
}

export interface LessonVideo {
  /** The length of the video, in seconds. */
  duration?: number | null;
  playback_id?: string | null;
}

export interface LessonSpeaker {
  name?: string | null;
  role?: string | null;
  bio?: string | null;
  user_data?: { user_photo_url?: string | null } | null;
}

export interface FaqEntry {
  section: string;
  question: string;
  answer: string;
}

interface ReadingMaterial {
  title: string;
  postId: number;
}

export type LessonKind = 'faq' | 'cheatsheet' | 'video';

export const kindOf = ({ thumbnail_url: mark }: ProgramLessonRecord): LessonKind =>
  mark === 'faq' || mark === 'cheatsheet' ? mark : 'video';

export const readingOf = ({ extra }: ProgramLessonRecord): readonly ReadingMaterial[] =>
  (!Array.isArray(extra) && extra?.postIds) || [];

export const questionsOf = ({ extra }: ProgramLessonRecord): readonly FaqEntry[] =>
  Array.isArray(extra) ? extra : [];

/** Groups questions by section, in the order in which the sections first appear. */
export const bySection = (entries: readonly FaqEntry[]): [section: string, entries: FaqEntry[]][] =>
  [...new Set(entries.map(({ section }) => section))].map((section) => [
    section,
    entries.filter((entry) => entry.section === section),
  ]);

/** A task of a session: a lesson, or a quiz about the lesson before it. */
export type ScheduleItem =
  | { kind: 'program_lesson'; content: ProgramLessonRecord }
  | { kind: 'quiz'; content: ContentQuiz };

/** The tasks of each session. A session without content is null on the server, and empty here. */
export const createSchedule = (sessions: readonly unknown[] | null | undefined): ScheduleItem[][] =>
  ((sessions ?? []) as (ProgramSession | null)[]).map((session) =>
    (session?.lessons ?? []).flatMap(({ program_lesson, lesson_quiz }) => [
      ...(program_lesson ? [{ kind: 'program_lesson' as const, content: program_lesson }] : []),
      ...(lesson_quiz ? [{ kind: 'quiz' as const, content: lesson_quiz }] : []),
    ]),
  );

const isLesson = (id: number) => (item: ScheduleItem) =>
  item.kind === 'program_lesson' && item.content.id === id;

export const findLesson = (schedule: readonly ScheduleItem[][], id: number) =>
  schedule.flat().find(isLesson(id))?.content as ProgramLessonRecord | undefined;

/** The task after a lesson in its session, even if it is done already; undefined after the last. */
export function findNextAction(schedule: readonly ScheduleItem[][], id: number): ScheduleItem | undefined {
  const session = schedule.find((items) => items.some(isLesson(id)));
  return session?.[session.findIndex(isLesson(id)) + 1];
}

export type Progress = 'inProgress' | 'completed';

export type ProgressByKind = Readonly<Record<ScheduleItem['kind'], ReadonlyMap<number, Progress>>>;

/** How much of each session is completed, in per cent. */
export const calculateCompletionRates = (
  progress: ProgressByKind,
  schedule: readonly ScheduleItem[][],
): number[] =>
  schedule.map((items) => {
    const done = items.filter(({ kind, content }) => progress[kind].get(content.id) === 'completed');
    return Math.round((done.length / Math.max(items.length, 1)) * 10_000) / 100;
  });
