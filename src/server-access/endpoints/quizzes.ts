import { determineLocale } from '../determineLocale';
import { newestFirst } from '../newestFirst';
import { publicationState } from '../publicationState';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

export interface QuizQuestion {
  question: string;
  answers: { id: number; answer: string; isCorrect?: boolean | null; result?: string | null }[];
  emojis?: string[] | null;
  explanation?: string | null;
}

export interface QuizOption {
  outcome: string;
  description?: string | null;
  image_url?: string | null;
}

/** A score quiz has right answers; in any other each answer speaks for one of the outcomes in `options`. */
export interface ContentQuiz extends Stored {
  title: string;
  description?: string | null;
  emoji?: string | null;
  duration?: string | null;
  main_image_url?: string | null;
  scoreBased?: boolean | null;
  fromPrograms?: boolean | null;
  questionsAnswers?: QuizQuestion[];
  options?: QuizOption[];
  user_results?: ({ users: number } & Record<string, number>) | null;
}

const questions = {
  tags: true,
  questionsAnswers: { populate: { answers: true } },
  options: true,
  user_results: true,
};

export const getAllQuizzes = (language: string, page = 1, pageSize = 25): Answer<Collection<ContentQuiz>> =>
  strapiClient.get('content-quizzes', {
    filters: { fromPrograms: false },
    populate: { ...questions, main_img: false },
    sort: newestFirst,
    pagination: { page, pageSize },
    publicationState,
    locale: determineLocale(language),
  });

export const getQuiz = (id: number | string): Answer<Single<ContentQuiz>> =>
  strapiClient.get(apiPath`content-quizzes/${id}`, {
    populate: { ...questions, main_img: true },
    publicationState,
  });
