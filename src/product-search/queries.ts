import {
  keepPreviousData,
  queryOptions,
  useInfiniteQuery,
  useQuery,
  type QueryFunctionContext,
} from '@tanstack/react-query';
import type { SearchParams } from 'meilisearch';
import { useMemo } from 'react';

import { useLanguage } from '@/language/useTranslate';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import {
  type BrandRegion,
  getTopBrandsForSearch,
  searchBrandsByCountry,
} from '@/server-access/endpoints/brands';
import { meilisearchClient, searchPatience } from '@/server-access/meilisearchClient';
import { queryClient } from '@/server-access/queryClient';
import { countriesQuery, uvFiltersQuery } from '@/server-access/referenceQueries';
import { allRows } from '@/server-access/pagedQueries';

import { selectRelevantFeaturedBrands } from './brands/selectRelevantFeaturedBrands';
import { handleQueryError } from './handleQueryError';
import { searchbarStore } from './searchbarStore';
import { withoutUnwanted } from './withoutUnwanted';
import { uvFilterView } from './filters/sunscreenFilters';

/** A product as the search server sends it. */
export interface SearchHit extends CatalogueProduct {
  _meilisearch_id?: string | number;
}

export interface ResultPage {
  data: SearchHit[];
  pageParam: number;
  total: number;
}

export interface ProductSearch {
  term: string;
  filters: readonly string[] | null;
  sort: readonly string[] | undefined;
  enabled: boolean;
}

/** Cache key of the products that the user has looked at. */
export const searchHistoryKey = ['searchHistory'] as const;

type Request = Pick<QueryFunctionContext, 'client' | 'queryKey' | 'signal'>;

export async function askSearchServer<Hit extends object>(
  index: string,
  term: string,
  options: SearchParams,
  { client, queryKey, signal }: Request,
) {
  try {
    const patience = AbortSignal.any([signal, AbortSignal.timeout(searchPatience)]);
    return await meilisearchClient.index<Hit>(index).search(term, options, { signal: patience });
  } catch (error) {
    // Reported for the first attempt only, because the query retries by itself.
    const isFirstAttempt = !client.getQueryState(queryKey)?.fetchFailureCount;
    if (isFirstAttempt && !signal.aborted) handleQueryError(error);
    throw error;
  }
}

function askForProducts(
  term: string,
  { filter: asked = [], ...options }: Omit<SearchParams, 'filter'> & { filter?: string[] },
  request: Request,
) {
  const { words, filter } = withoutUnwanted(term);
  return askSearchServer<SearchHit>(
    'product-filter',
    words,
    { ...options, filter: [...asked, ...filter] },
    request,
  );
}

/** The pages of a product search. A request that is overtaken by further typing is cancelled. */
export function useProductPages({ term, filters, sort, enabled }: ProductSearch) {
  const pageSize = term ? 15 : 30;
  return useInfiniteQuery({
    queryKey: ['searchbar', JSON.stringify(filters), term, sort ? JSON.stringify(sort) : 'no sort'],
    queryFn: async ({ pageParam, ...request }): Promise<ResultPage> => {
      const offset = pageSize * (pageParam - 1);
      const options = { filter: [...(filters ?? [])], sort: sort && [...sort], offset, limit: pageSize };
      const { hits, estimatedTotalHits } = await askForProducts(term, options, request);
      searchbarStore.getState().setProductIds(hits.flatMap(({ id }) => id ?? []));
      return { data: hits, pageParam: pageParam + 1, total: estimatedTotalHits ?? 0 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length >= pageSize ? last.pageParam : undefined),
    // The results of the search before stay in sight until the new ones are there.
    placeholderData: keepPreviousData,
    enabled,
  });
}

const simplePageSize = 25;

/** Products by name alone, from two letters on. */
export const useSimpleProductPages = (term: string) =>
  useInfiniteQuery({
    queryKey: ['searchbarProducts', term],
    queryFn: async ({ pageParam, ...request }) => {
      const options = { offset: simplePageSize * (pageParam - 1), limit: simplePageSize };
      const { hits } = await askForProducts(term, options, request);
      return { data: hits, pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length === simplePageSize ? last.pageParam : undefined),
    placeholderData: keepPreviousData,
    select: allRows,
    enabled: term.length >= 2,
  });

const brandsOf = (origin: BrandRegion) =>
  queryOptions({
    queryKey: [`${origin}Brands`],
    queryFn: async () => (await searchBrandsByCountry(origin)).data.data.map(({ brand }) => brand),
  });

const featuredBrands = (count: number) =>
  queryOptions({
    queryKey: ['featuredSearchBrands'],
    queryFn: async () => {
      const { data } = await getTopBrandsForSearch();
      return [...new Set(selectRelevantFeaturedBrands(data.data, count).map(({ brand }) => brand))];
    },
  });

/** How many popular brands a search is limited to at most. */
const popularBrandCount = 200;

const noBrands: string[] = [];

/** A random sample of the featured brands, drawn by weight once per app start. */
export const useGetRandomBrands = (count = 100) => useQuery(featuredBrands(count)).data ?? noBrands;
export const useGetKoreanBrands = () => useQuery(brandsOf('korean')).data ?? noBrands;
export const useGetJapaneseBrands = () => useQuery(brandsOf('japanese')).data ?? noBrands;
export const useGetEuropeanBrands = () => useQuery(brandsOf('european')).data ?? noBrands;
export const useGetAmericanBrands = () => useQuery(brandsOf('american')).data ?? noBrands;

/** The brand list that a search is limited to: the popular brands, or those of one origin. */
export function useLimitedBrands(limit: 'popular' | BrandRegion | undefined) {
  const list = limit === 'popular' || !limit ? featuredBrands(popularBrandCount) : brandsOf(limit);
  return useQuery({ ...list, enabled: limit !== undefined });
}

/** Loads the brand lists of searches and collections ahead, one after the other. */
export async function prefetchAllBrands() {
  await queryClient.prefetchQuery(featuredBrands(popularBrandCount));
  await queryClient.prefetchQuery(brandsOf('korean'));
  await queryClient.prefetchQuery(brandsOf('japanese'));
  await queryClient.prefetchQuery(brandsOf('european'));
}

export const useCountries = () => useQuery(countriesQuery(useLanguage()));

/** A country's name in the app's language: the catalogue names the countries of brands in English. */
export const useCountryName = (code: string | null | undefined): string | undefined =>
  useCountries().data?.find(({ iso }) => iso === code)?.name;

export const useSuncareExplorer = () => useQuery(uvFiltersQuery()).data;

export function useSuncareExplorerMainIngredients() {
  const filters = useSuncareExplorer();
  return useMemo(() => (filters ?? []).map(({ name }) => name), [filters]);
}

export function useSuncareExplorerFilters() {
  const filters = useSuncareExplorer();
  return useMemo(() => (filters ?? []).map(uvFilterView), [filters]);
}
