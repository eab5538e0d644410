import { determineLocale } from '../determineLocale';
import { publicationState } from '../publicationState';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

/** A module with its sessions, or a video course with its lessons: the screens read the schedule's entries. */
export interface Program extends Stored {
  name: string;
  subtitle?: string | null;
  description?: string | null;
  available?: boolean | null;
  schedule?: unknown[] | null;
  program_speakers?: unknown[];
  programs_log_phases?: unknown[];
  sections?: unknown[];
  extra?: { dailySchedule?: unknown; [field: string]: unknown } | null;
}

export interface ProgramBundle extends Stored {
  programs?: Program[];
  cta?: unknown;
  sections?: unknown[];
  [field: string]: unknown;
}

export const getProgramBundle = (id: number, language = 'en'): Answer<Single<ProgramBundle>> =>
  strapiClient.get(apiPath`program-bundles/${id}`, {
    populate: {
      programs: true,
      iconSummary: true,
      cta: { populate: ['buttons'] },
      sections: { populate: ['bullets', 'paragraphs', 'img'] },
    },
    publicationState: 'live',
    locale: determineLocale(language),
  });

export const getProgramBundleSimple = (id: number): Answer<Single<ProgramBundle>> =>
  strapiClient.get(apiPath`program-bundles/${id}`, { publicationState: 'live' });

const user_data = { fields: ['name', 'skin_type', 'user_photo_url'] };

/** Reads a program, always in its own language and not in that of the interface. */
export const getProgram = (id: number): Answer<Single<Program>> =>
  strapiClient.get(apiPath`programs/${id}`, {
    populate: {
      iconSummary: true,
      program_speakers: true,
      programs_log_phases: true,
      schedule: {
        populate: {
          lessons: {
            populate: {
              program_lesson: { populate: { mux_video: true, speakers: { populate: { user_data } } } },
              lesson_quiz: { populate: ['questionsAnswers.answers'] },
            },
          },
        },
      },
    },
    publicationState: 'live',
  });

/** Sorted, because the app knows programs by their place, and PostgreSQL would put a changed one at the end. */
export const getAvailablePrograms = (): Answer<Collection<Program>> =>
  strapiClient.get('programs', {
    filters: { available: { $eq: true } },
    populate: { iconSummary: true, schedule: { populate: { program_lesson: true } } },
    sort: { id: 'asc' },
    publicationState,
  });

export const getProgramPreview = (id: number, language = 'en'): Answer<Single<Program>> =>
  strapiClient.get(apiPath`programs/${id}`, {
    populate: {
      iconSummary: true,
      program_speakers: { populate: { user_data } },
      sections: { populate: { bullets: true } },
      schedule: {
        populate: {
          lessons: { populate: { program_lesson: { fields: ['id'] }, lesson_quiz: { fields: ['id'] } } },
        },
      },
    },
    publicationState: 'live',
    locale: determineLocale(language),
  });
