import type { InfiniteData, QueryClient, QueryKey } from '@tanstack/react-query';

interface Row {
  id: unknown;
}

interface PagedData {
  pages: { data: Row[] }[];
}

/** `useInfiniteQuery({ …, select: allRows })`: the rows of all pages as one list. */
export const allRows = <Item>({ pages }: InfiniteData<{ data: readonly Item[] }>): Item[] =>
  pages.flatMap((page) => page.data);

function changeRows(queryClient: QueryClient, key: QueryKey, change: (rows: Row[]) => Row[]): void {
  queryClient.setQueryData<PagedData>(
    key,
    (cached) =>
      cached && { ...cached, pages: cached.pages.map((page) => ({ ...page, data: change(page.data) })) },
  );
}

/** Lays a record's fields over the row with its id, on whichever page that is. */
export function updateInfiniteQuery(queryClient: QueryClient, key: QueryKey, record: Row): void {
  changeRows(queryClient, key, (rows) =>
    rows.map((row) => (row.id === record.id ? { ...row, ...record } : row)),
  );
}

export function removeFromInfiniteQuery(queryClient: QueryClient, key: QueryKey, id: unknown): void {
  changeRows(queryClient, key, (rows) => rows.filter((row) => row.id !== id));
}
