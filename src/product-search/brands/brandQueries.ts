import { keepPreviousData, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { useLanguage } from '@/language/useTranslate';
import { getBrandRecord, getSingleBrandByName } from '@/server-access/endpoints/brands';
import { allRows } from '@/server-access/pagedQueries';

import type { BrandHit } from './brandFilters';
import { askSearchServer } from '../queries';

const pageSize = 20;

/** Brands by name, those with the most products first; the filter holds as long as nothing is typed. */
export const useBrandPages = (term: string, filter: string | null) =>
  useInfiniteQuery({
    queryKey: [`searchbarBrands_${filter}`, term],
    queryFn: async ({ pageParam, ...request }) => {
      const options = {
        filter: term ? undefined : (filter ?? undefined),
        sort: ['products:desc'],
        offset: pageSize * (pageParam - 1),
        limit: pageSize,
      };
      const { hits } = await askSearchServer<BrandHit>('brand', term, options, request);
      return { data: hits, pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length === pageSize ? last.pageParam : undefined),
    placeholderData: keepPreviousData,
    select: allRows,
  });

/** The catalogue's record of a brand, null if it has none. Loaded only after a link, which holds just the name. */
export const useBrandRecord = (given: Partial<BrandHit> | null) => {
  const name = given?.brand ?? '';
  return useQuery<Partial<BrandHit> | null>({
    queryKey: ['brandRecord', name],
    queryFn: async () => (await getBrandRecord(name)).data.data.find(({ brand }) => brand === name) ?? null,
    initialData: given?.id ? given : undefined,
    staleTime: Infinity,
    enabled: name !== '',
  });
};

/** The profile that a brand has written about itself; null for most brands, which have none. */
export const useGetSingleBrandByName = (name: string) =>
  useQuery({
    queryKey: ['brand', name, useLanguage()],
    queryFn: async () => {
      const { data } = await getSingleBrandByName(name);
      // The server ignores letter case, so other brands may be in its answer.
      return data.data.find(({ brand }) => brand === name) ?? null;
    },
    enabled: name !== '',
    retry: 1,
  });
