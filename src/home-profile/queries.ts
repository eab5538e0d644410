import { useInfiniteQuery } from '@tanstack/react-query';

import { searchBoxIngredient } from '@/server-access/endpoints/products';
import { allRows } from '@/server-access/pagedQueries';

const pageSize = 25;

/** Searches ingredients by a text of two letters or more. */
export const useIngredientSearch = (text: string) =>
  useInfiniteQuery({
    queryKey: ['searchbarIngredients', text],
    queryFn: async ({ pageParam }) => (await searchBoxIngredient(text, pageParam, pageSize)).data,
    initialPageParam: 1,
    getNextPageParam: ({ data }, pages) => (data.length < pageSize ? undefined : pages.length + 1),
    select: allRows,
    enabled: text.length >= 2,
  });
