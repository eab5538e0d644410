import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';

import { i18n } from '@/language/i18n';

import { determineLocale } from './determineLocale';
import { getAllContentCategories } from './endpoints/content';
import { getFaceScans, type FaceScan } from './endpoints/faceScans';
import { getLessonLogs, getQuizLogs, getSingleTrackerTemplate } from './endpoints/learningLogs';
import { getOnboardingNotifications } from './endpoints/messages';
import { getAllCountries, getConsistencyGuide, getSunscreenData } from './endpoints/products';
import { getRoutineIngredientsDetails } from './endpoints/routines';

/**
 * Queries that several features read or prefetch, as `useQuery(countriesQuery(language))`: one definition keeps keys
 * and data in step.
 */
export const countriesQuery = (language: string) =>
  queryOptions({
    queryKey: ['countries', language],
    queryFn: async () => (await getAllCountries(language)).data.data,
  });

export const consistenciesQuery = (language: string) =>
  queryOptions({
    queryKey: ['consistency', determineLocale(language)],
    queryFn: async () => (await getConsistencyGuide(language)).data.data,
  });

/** The ingredients that filter ultraviolet light. */
export const uvFiltersQuery = () =>
  queryOptions({
    queryKey: ['suncareExplorer', i18n.getState().language],
    queryFn: async () => (await getSunscreenData()).data.data,
  });

export const specialIngredientsQuery = () =>
  queryOptions({
    queryKey: ['specialIngredients'],
    queryFn: async () => (await getRoutineIngredientsDetails()).data.data,
  });

export const contentCategoriesQuery = (language: string) =>
  queryOptions({
    queryKey: ['contentCategories', language],
    queryFn: async () => (await getAllContentCategories(language)).data.data,
  });

export const onboardingNotificationsQuery = (language: string) =>
  queryOptions({
    queryKey: ['onboardingNotifications', language],
    queryFn: async () => (await getOnboardingNotifications(language)).data.data[0]?.notificationBody ?? null,
  });

export const trackerTemplateQuery = (id: number) =>
  queryOptions({
    queryKey: [`tracking_template_${id}`],
    queryFn: async () => (await getSingleTrackerTemplate(id)).data.data,
  });

export const quizLogsQuery = () =>
  queryOptions({
    queryKey: ['quiz_log'],
    queryFn: async () => (await getQuizLogs()).data.log_quizzes ?? [],
  });

export const lessonLogsQuery = () =>
  queryOptions({
    queryKey: ['lessons_log'],
    queryFn: async () => (await getLessonLogs()).data.log_program_lessons ?? [],
  });

/**
 * A page of the user's face scans, newest first. The first page is extended until it has a scan that isn't a
 * comparison: after daily comparisons, whole pages hold nothing else.
 */
export async function readFaceScans(first = 1, pageSize = 30) {
  const scans: FaceScan[] = [];
  for (let page = first; ; page++) {
    const { data, meta } = (await getFaceScans(page, pageSize)).data;
    scans.push(...(data ?? []));
    const onePage = { page, pageSize, pageCount: 1, total: scans.length };
    const pagination = { ...onePage, ...meta?.pagination };
    const hasScan = scans.some(({ is_comparison, output }) => !is_comparison && output !== 'error');
    if (first > 1 || hasScan || page >= pagination.pageCount) return { scans, pagination };
  }
}

export const faceScansQuery = (pageSize = 30) =>
  infiniteQueryOptions({
    queryKey: ['face_scans', pageSize, i18n.getState().language],
    queryFn: ({ pageParam }) => readFaceScans(pageParam, pageSize),
    initialPageParam: 1,
    getNextPageParam: ({ pagination: { page, pageCount } }) => (page < pageCount ? page + 1 : undefined),
  });
