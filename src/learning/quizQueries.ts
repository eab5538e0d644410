import { queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { useLanguage } from '@/language/useTranslate';
import { getAllQuizzes, getQuiz, type ContentQuiz } from '@/server-access/endpoints/quizzes';
import { allRows } from '@/server-access/pagedQueries';
import { queryClient } from '@/server-access/queryClient';

const day = 86_400_000;

const quizQuery = (id: number | undefined) =>
  queryOptions({
    queryKey: ['quizzes', id ?? 0],
    queryFn: async () => (await getQuiz(id!)).data.data,
    enabled: id !== undefined,
  });

export const useGetQuizById = (id: number | undefined) => useQuery(quizQuery(id));

/** A list has the whole quiz: opened from there, it begins at once. */
export const rememberQuiz = (quiz: ContentQuiz) =>
  queryClient.setQueryData(quizQuery(quiz.id).queryKey, quiz);

/** The quizzes that anybody may take, the newest first. */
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
