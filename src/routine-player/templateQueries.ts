import { queryOptions, useQueries, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { useUserDetails } from '@/account/userHooks';
import { getRoutineTemplates, getRoutineTemplatesDescriptions } from '@/server-access/endpoints/routines';
import { queryClient } from '@/server-access/queryClient';
import { together, type Reading } from '@/server-access/reading';

import {
  readTemplates,
  templateCollections,
  type TemplateCollection,
  type TemplateSection,
  yourTemplates,
} from './routineTemplate';

export const templateSectionQuery = ({ key, title, filters }: TemplateCollection) =>
  queryOptions({
    queryKey: ['routine_templates', key, filters],
    queryFn: async (): Promise<TemplateSection> => {
      const { data } = await getRoutineTemplates({ ...filters });
      return { key, title, data: readTemplates(data.data) };
    },
  });

/** All collections for the user, in their order. */
export function useTemplateSections(): Reading<TemplateSection[]> {
  const collections = templateCollections(useUserDetails());
  return together<TemplateSection[]>(...useQueries({ queries: collections.map(templateSectionQuery) }));
}

/** One template, for a page that was reloaded and knows no more than its id. */
export const templateQuery = (id: number | undefined) =>
  queryOptions({
    queryKey: ['routine_templates', id],
    queryFn: async () => {
      const { data } = await getRoutineTemplates({ id });
      return readTemplates(data.data)[0] ?? null;
    },
    enabled: id !== undefined,
  });

export const useYourTemplates = () => useQuery(templateSectionQuery(yourTemplates(useUserDetails())));

export const usePrefetchYourTemplates = () =>
  useCallback(async () => {
    try {
      await queryClient.fetchQuery(templateSectionQuery(yourTemplates(userDetails.getState())));
    } catch (error) {
      console.warn('Error prefetching your templates:', error);
    }
  }, []);

/** Explanations why routines have a step, by the step's title, in the app's language. */
export function useGetRoutineTemplatesDescriptions() {
  const language = useLanguage() || 'en';
  return useQuery({
    queryKey: ['routine_templates_descriptions', language],
    queryFn: async () => {
      const { data } = await getRoutineTemplatesDescriptions(language);
      const content = data.data[0]?.language?.[0]?.content;
      return (content ?? {}) as Readonly<Partial<Record<string, string>>>;
    },
  });
}
