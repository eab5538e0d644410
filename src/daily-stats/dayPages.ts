import { listDocuments, type DocumentFields, type DocumentQuery } from '@/platform/cloud/documents';

const usualPageSize = 32;

/** Days by date, newest first. */
export interface DayPage<Day> {
  days: Record<string, Day>;
  /** The last day of the page, after which the next one begins; null on an empty page. */
  lastVisible: string | null;
  hasMore: boolean;
}

export interface PageOptions {
  pageSize?: number;
  lastVisible?: string | null;
}

/** The documents of one day each are named by their dates, so the order of names is that of days. */
export async function readDayPage<Day>(
  collection: string,
  read: (fields: DocumentFields) => Day,
  { pageSize = usualPageSize, lastVisible }: PageOptions = {},
  filter: DocumentQuery = {},
): Promise<DayPage<Day>> {
  const after = lastVisible ?? undefined;
  const found = await listDocuments(collection, { ...filter, after, order: 'desc', limit: pageSize });
  return {
    days: Object.fromEntries(found.map(({ id, fields }) => [id, read(fields)])),
    lastVisible: found.at(-1)?.id ?? null,
    hasMore: found.length === pageSize,
  };
}
