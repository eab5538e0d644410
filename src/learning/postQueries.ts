import { queryOptions, useInfiniteQuery, useQuery, type InfiniteData } from '@tanstack/react-query';

import { useLanguage } from '@/language/useTranslate';
import { determineLocale } from '@/server-access/determineLocale';
import {
  getContentByCategory,
  getContentByIds,
  getPostTranslations,
  getSinglePost,
  getTopAppContent,
  searchContentByKeyword,
  type ContentPost,
} from '@/server-access/endpoints/content';
import { queryClient } from '@/server-access/queryClient';
import { contentCategoriesQuery } from '@/server-access/referenceQueries';
import { allRows } from '@/server-access/pagedQueries';

import { groupCategories, inEditorsOrder } from './posts';

const hour = 3_600_000;
const pageSize = 25;

export const postKey = (id: number) => ['content', id];

const postQuery = (id: number | undefined) =>
  queryOptions({
    queryKey: postKey(id ?? 0),
    queryFn: async () => (await getSinglePost(id!)).data.data,
    enabled: id !== undefined,
  });

export const usePost = (id: number | undefined) => useQuery(postQuery(id));

/** The id of the post's translation, if the app's language is no longer that of the post. */
export function useTranslatedPostId(id: number | undefined): number | undefined {
  const language = determineLocale(useLanguage());
  const { data: post } = usePost(id);
  const { data: translations = [] } = useQuery({
    queryKey: ['contentTranslations', id],
    queryFn: async () => (await getPostTranslations(id!)).data.data.localizations ?? [],
    enabled: !!post?.locale && post.locale !== language,
  });
  return translations.find(({ locale }) => locale === language)?.id ?? id;
}

/** Seeds the cache of the single post from a list, so that it opens at once, even offline. */
export const rememberPost = (post: ContentPost) =>
  queryClient.setQueryData(postQuery(post.id).queryKey, (known) => known ?? post);

/** The posts with the most reactions. */
export function useTopContent() {
  const language = useLanguage();
  return useQuery({
    queryKey: ['topContent', language],
    queryFn: async () => (await getTopAppContent(language)).data,
    staleTime: hour,
    refetchInterval: 12 * hour,
    refetchIntervalInBackground: true,
  });
}

/** The ids of posts for the summer, by language. */
const summerContentIds: Readonly<Record<string, number[]>> = {
  en: [1, 18, 37],
  de: [264, 261, 262],
  es: [2, 167, 169],
};

export function useSummerContent() {
  const language = useLanguage();
  return useQuery({
    queryKey: ['summerContent_+', language],
    queryFn: async () =>
      (await getContentByIds(summerContentIds[language] ?? summerContentIds.en!)).data.data,
  });
}

/** Groups with `select`, because the prefetch fills the cache with the raw list. */
export const useGetContentCategories = () =>
  useQuery({ ...contentCategoriesQuery(useLanguage()), select: groupCategories });

interface PostPage {
  data: ContentPost[];
  pageParam: number;
}

const nextPage = (last: PostPage) => (last.data.length >= pageSize ? last.pageParam : undefined);

/** Searches the titles and previews of posts; without a keyword, all posts are listed, the newest first. */
export function usePostSearch(keyword: string) {
  const language = useLanguage();
  return useInfiniteQuery({
    queryKey: ['searchbarContent', language, keyword],
    queryFn: async ({ pageParam }) => ({
      data: (await searchContentByKeyword(keyword, language, pageParam, pageSize)).data.data,
      pageParam: pageParam + 1,
    }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    select: allRows,
  });
}

const orderedRows = (pages: InfiniteData<PostPage>) => inEditorsOrder(allRows(pages));

export function useCategoryPosts(categories: readonly string[]) {
  const language = useLanguage();
  return useInfiniteQuery({
    queryKey: ['searchbarContent', language, { categories }],
    queryFn: async ({ pageParam }) => ({
      data: (await getContentByCategory([...categories], language, pageParam, pageSize)).data.data,
      pageParam: pageParam + 1,
    }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    select: orderedRows,
    staleTime: 24 * hour,
    gcTime: 24 * hour,
  });
}
