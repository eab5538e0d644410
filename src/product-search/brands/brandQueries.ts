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

/** The catalogue's record of a brand, null when it has none. A list hands it over, a link knows the name alone. */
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

/** What a brand tells about itself; null for the many that haven't. */
export const useGetSingleBrandByName = (name: string) =>
  useQuery({
    queryKey: ['brand', name, useLanguage()],
    queryFn: async () => {
      const { data } = await getSingleBrandByName(name);
      // The server compares without regard to letter case.
      return data.data.find(({ brand }) => brand === name) ?? null;
    },
    enabled: name !== '',
    retry: 1,
  });
