import type { InfiniteData } from '@tanstack/react-query';

/** `useInfiniteQuery({ …, select: allRows })`: the rows of all pages as one list. */
export const allRows = <Item>({ pages }: InfiniteData<{ data: readonly Item[] }>): Item[] =>
  pages.flatMap((page) => page.data);
