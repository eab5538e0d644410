import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';
import type { RoutineLog } from './dailyLogs';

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

/** A day of a module's practice on which the user has done the task. */
export interface PhaseLog extends LearningLog {
  log_phase_id: number;
  log_phase?: number;
  log_date?: string;
  completed?: boolean;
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

export const getPhaseLogs = (): Answer<{ id: number; log_log_phases?: PhaseLog[] }> =>
  strapiClient.get('users/me', { populate: { log_log_phases: true } });
export const logPhaseLogCreate = create<PhaseLog>('log-log-phases');
export const logPhaseLogUpdate = update<PhaseLog>('log-log-phases');

/** Logs that are read in one answer. Routine logs aren't: there are too many after some years, so they have pages. */
const journeyLists = [
  'log_skin_journeys',
  'log_journey_calibrations',
  'daily_logs',
  'log_journey_events',
  'log_photo_logs',
  'log_log_phases',
  'program_session_ratings',
  'program_ratings',
] as const;

/** Logs of all times. The form of their JSON is uncertain, because earlier versions of the app wrote it differently. */
export interface JourneyLogs {
  id: number;
  log_journey_calibrations?: (Stored & { calibration_date: string; calibration_results?: unknown })[];
  daily_logs?: (Stored & { log_date: string; evaluation_log?: unknown })[];
  log_journey_events?: (Stored & { log_date: string; events_log?: unknown })[];
  log_photo_logs?: (Stored & { log_date: string; photo_log?: unknown })[];
}

export const getAllProgramLogs = (): Answer<JourneyLogs> =>
  strapiClient.get('users/me', { populate: Object.fromEntries(journeyLists.map((list) => [list, true])) });

const routinesAtOnce = 31;

/** The products used on each day since the user's first, today included, the oldest day first. */
export const getRoutineHistory = (page: number): Answer<Collection<RoutineLog>> =>
  strapiClient.get('log-tracker-routines', {
    pagination: { page, pageSize: routinesAtOnce },
    sort: { id: 'asc' },
  });

export interface TrackerTemplate extends Stored {
  [field: string]: unknown;
}

export const getSingleTrackerTemplate = (id: number): Answer<Single<TrackerTemplate>> =>
  strapiClient.get(apiPath`skin-journey-templates/${id}`, {
    populate: ['level', 'image', 'blocks.values', 'events', 'bullets'],
    publicationState: 'live',
  });
