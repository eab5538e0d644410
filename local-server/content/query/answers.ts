import type { ContentRecord, FoundRecords } from './readRecords';
import type { Page } from './recordQuery';

/** A collection answer. Some callers read the total from `meta` itself. */
export function listAnswer({ records, total }: FoundRecords, { offset, limit, paged }: Page) {
  const pagination = paged
    ? { page: offset / limit + 1, pageSize: limit, pageCount: Math.ceil(total / limit), total }
    : { start: offset, limit: limit < 0 ? total : limit, total };
  return { data: records, meta: { total, pagination } };
}

export const singleAnswer = (record: ContentRecord | undefined) => ({ data: record, meta: {} });
