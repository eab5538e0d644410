import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Single, Stored } from './answers';

/** The dates of these logs are local days, "YYYY-MM-DD". */
interface LearningLog extends Stored {
  user_id: number;
  start_date?: string;
}

export interface ProgramLog extends LearningLog {
  program_id: number;
  program?: number;
  purchase_date?: string;
  extra?: Record<string, unknown> | null;
  from_bundle?: boolean;
  program_bundle?: number;
}

export interface LessonLog extends LearningLog {
  lesson_id: number;
  program_lesson?: number;
  program_id?: number;
  completion_date?: string | null;
  completed?: boolean;
}

export interface QuizLog extends LearningLog {
  quiz_id: number;
  quiz?: number;
  from_programs?: boolean;
  answers?: unknown;
  completion_date?: string | null;
  completed?: boolean;
  outcome?: string | null;
  outcome_letter?: string | null;
}

export interface PhaseLog extends LearningLog {
  [field: string]: unknown;
}

const create =
  <Log extends LearningLog>(collection: string) =>
  (data: Partial<Log>): Answer<Single<Log>> =>
    strapiClient.post(`${collection}/`, { data });

const update =
  <Log extends LearningLog>(collection: string) =>
  (id: number, data: Partial<Log>): Answer<Single<Log>> =>
    strapiClient.put(apiPath`${collection}/${id}`, { data });

export const getProgramLogs = (): Answer<{ id: number; log_program_progresses?: ProgramLog[] }> =>
  strapiClient.get('users/me', { populate: { log_program_progresses: true } });
export const programLogCreate = create<ProgramLog>('log-program-progress');
export const programLogUpdate = update<ProgramLog>('log-program-progress');

export const getLessonLogs = (): Answer<{ id: number; log_program_lessons?: LessonLog[] }> =>
  strapiClient.get('users/me', { populate: { log_program_lessons: true } });
export const lessonLogCreate = create<LessonLog>('log-program-lessons');
export const lessonLogUpdate = update<LessonLog>('log-program-lessons');

export const getQuizLogs = (): Answer<{ id: number; log_quizzes?: QuizLog[] }> =>
  strapiClient.get('users/me', { populate: { log_quizzes: true } });
export const quizLogCreate = create<QuizLog>('log-quizzes');
export const quizLogUpdate = update<QuizLog>('log-quizzes');

export const logPhaseLogCreate = create<PhaseLog>('log-log-phases');
export const logPhaseLogUpdate = update<PhaseLog>('log-log-phases');

const journeyLists = [
  'log_skin_journeys',
  'log_journey_calibrations',
  'daily_logs',
  'log_tracker_routines',
  'log_journey_events',
  'log_photo_logs',
  'log_log_phases',
  'program_session_ratings',
  'program_ratings',
] as const;

export type JourneyLogs = { id: number } & Partial<Record<(typeof journeyLists)[number], Stored[]>>;

export const getAllProgramLogs = (): Answer<JourneyLogs> =>
  strapiClient.get('users/me', { populate: Object.fromEntries(journeyLists.map((list) => [list, true])) });

export interface TrackerTemplate extends Stored {
  [field: string]: unknown;
}

export const getSingleTrackerTemplate = (id: number): Answer<Single<TrackerTemplate>> =>
  strapiClient.get(apiPath`skin-journey-templates/${id}`, {
    populate: ['level', 'image', 'blocks.values', 'events', 'bullets'],
    publicationState: 'live',
  });
