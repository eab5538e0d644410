import type { QueryKey } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useLanguage } from '@/language/useTranslate';

import { globalMessageQuery } from './globalMessageQuery';
import { queryClient } from './queryClient';
import {
  consistenciesQuery,
  contentCategoriesQuery,
  countriesQuery,
  faceScansQuery,
  lessonLogsQuery,
  onboardingNotificationsQuery,
  quizLogsQuery,
  specialIngredientsQuery,
  trackerTemplateQuery,
} from './referenceQueries';

interface Prefetched {
  queryKey: QueryKey;
  queryFn?: unknown;
}

/**
 * Loads an entry ahead of the screen that reads it; an entry that is there is left alone, and a failure is
 * nobody's concern yet. The function stays the same while the language does, so timers can hold it.
 */
function usePrefetch(query: (language: string) => Prefetched): () => Promise<void> {
  const language = useLanguage();
  return useCallback(
    () => queryClient.prefetchQuery(query(language) as Parameters<typeof queryClient.prefetchQuery>[0]),
    [query, language],
  );
}

export const usePrefetchAvailableCountries = () => usePrefetch(countriesQuery);
export const usePrefetchConsistencies = () => usePrefetch(consistenciesQuery);
export const usePrefetchSpecialIngredients = () => usePrefetch(specialIngredientsQuery);
export const usePrefetchGlobalMessage = () => usePrefetch(globalMessageQuery);
export const usePrefetchContentCategories = () => usePrefetch(contentCategoriesQuery);
export const usePrefetchNotifications = () => usePrefetch(onboardingNotificationsQuery);
export const usePrefetchLogQuiz = () => usePrefetch(quizLogsQuery);
export const usePrefetchLessonLog = () => usePrefetch(lessonLogsQuery);

export const usePrefetchSingleTrackingTemplate = (id: number) =>
  usePrefetch(useCallback(() => trackerTemplateQuery(id), [id]));

const prefetchFaceScans = () => queryClient.prefetchInfiniteQuery(faceScansQuery());
export const usePrefetchFaceScan = () => prefetchFaceScans;
