import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { i18n } from '@/language/i18n';
import { useLanguage } from '@/language/useTranslate';
import { getAllQuizzes, getQuiz, type ContentQuiz } from '@/server-access/endpoints/quizzes';
import { allRows } from '@/server-access/pagedQueries';
import { queryClient } from '@/server-access/queryClient';

const day = 86_400_000;

const quizKey = (id = 0, language = i18n.getState().language) => ['quizzes', id, language];

export const useGetQuizById = (id: number | undefined) =>
  useQuery({
    queryKey: quizKey(id, useLanguage()),
    queryFn: async () => (await getQuiz(id!)).data.data,
    enabled: id !== undefined,
  });

/** Seeds the cache of the single quiz from a list, so that it opens at once. */
export const rememberQuiz = (quiz: ContentQuiz) => queryClient.setQueryData(quizKey(quiz.id), quiz);

/** The quizzes that are open to all users, the newest first. */
export function useGetQuizzes(pageSize = 10) {
  const language = useLanguage();
  return useInfiniteQuery({
    queryKey: ['quizContent', language],
    queryFn: async ({ pageParam }) => ({
      data: (await getAllQuizzes(language, pageParam, pageSize)).data.data,
      pageParam: pageParam + 1,
    }),
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length >= pageSize ? last.pageParam : undefined),
    select: allRows,
    staleTime: day,
    gcTime: day,
  });
}
