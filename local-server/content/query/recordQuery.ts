import { HttpError } from '../../frame/service';
import { isRecord, listOf, namesOf, textOf, type Given } from './given';

/** What a request wants of a collection, or of a relation inside another query. */
export interface RecordQuery {
  filters?: Given;
  /** Relations and parts to include, each with a query of its own. */
  populate: ReadonlyMap<string, RecordQuery>;
  /** The fields that answers hold; undefined for all. */
  fields?: ReadonlySet<string>;
  sort: readonly (readonly [field: string, direction: 'ASC' | 'DESC'])[];
  page: Page;
  /** Leaves out drafts, also among the populated records. */
  onlyPublished: boolean;
  /** Only records in this language; undefined for all. */
  locale?: string;
  /** The reader's language, in which records with translations are answered, also the populated ones. */
  language?: string;
}

export interface Page {
  offset: number;
  /** The most records; -1 for all. */
  limit: number;
  /** Whether the request, and so its answer, counts in pages. */
  paged: boolean;
}

export const everything: Page = { offset: 0, limit: -1, paged: false };

/** A query for all records with all of their own fields, but without relations. */
export const plainRecords: RecordQuery = {
  populate: new Map(),
  sort: [],
  page: everything,
  onlyPublished: false,
};

const usualPageSize = 100;
const largestPageSize = 1000;
/** The most fields that a query may sort by; the app needs one. */
const mostOrders = 5;
/** How deep relations can be populated: a program's quizzes have their answers on the fifth level. */
const deepestRelation = 6;

/** As in Strapi, the defaults are published records and the English locale. */
export function readRecordQuery(
  given: Record<string, Given>,
  usualState: 'live' | 'preview' = 'live',
): RecordQuery {
  const locale = typeof given.locale === 'string' ? given.locale : 'en';
  return {
    ...readNestedQuery(given, (given.publicationState ?? usualState) !== 'preview'),
    page: readPage(given.pagination) ?? { offset: 0, limit: usualPageSize, paged: true },
    locale: locale === 'all' ? undefined : locale,
  };
}

/** The query of a relation: it gives all records, in any language. */
function readNestedQuery(given: Record<string, Given>, onlyPublished: boolean, level = 0): RecordQuery {
  if (level > deepestRelation) throw new HttpError(400, 'Relations are populated too deeply');
  const fields = namesOf(given.fields);
  return {
    filters: given.filters,
    populate: readPopulate(given.populate, onlyPublished, level + 1),
    fields: fields.length > 0 && !fields.includes('*') ? new Set(fields) : undefined,
    sort: readSort(given.sort),
    // Strapi wants a relation's limit without `pagination`, which earlier versions of the app send.
    page: readPage(given.pagination ?? given) ?? everything,
    onlyPublished,
  };
}

/** "*" stands for every relation of the collection. */
function readPopulate(given: Given, onlyPublished: boolean, level: number): Map<string, RecordQuery> {
  const populate = new Map<string, Record<string, Given>>();
  if (isRecord(given) && !Array.isArray(given)) {
    for (const [name, inner] of Object.entries(given)) {
      if (isRecord(inner)) populate.set(name, inner);
      else if (String(inner) !== 'false') populate.set(name, {});
    }
  } else {
    for (const path of namesOf(given)) {
      const [name, ...rest] = path.split('.');
      if (!name || name === 'false') continue;
      const inner = populate.get(name) ?? {};
      if (rest.length > 0) inner.populate = [...listOf(inner.populate), rest.join('.')];
      populate.set(name === 'true' ? '*' : name, inner);
    }
  }
  return new Map([...populate].map(([name, inner]) => [name, readNestedQuery(inner, onlyPublished, level)]));
}

/** `sort[createdAt]=desc`, `sort[0]=createdAt:desc` and `sort=createdAt:desc` say the same. */
function readSort(given: Given): RecordQuery['sort'] {
  const pairs =
    isRecord(given) && !Array.isArray(given)
      ? Object.entries(given).map(([field, direction]) => [field, textOf(direction)])
      : namesOf(given).map((text) => text.split(':'));
  if (pairs.length > mostOrders) throw new HttpError(400, `At most ${mostOrders} fields sort a query`);
  return pairs.map(([field = '', direction = 'asc']) => [field, /^desc$/i.test(direction) ? 'DESC' : 'ASC']);
}

function readPage(given: Given): Page | undefined {
  if (!isRecord(given)) return undefined;
  if (given.limit !== undefined || given.start !== undefined) {
    const limit = Number(textOf(given.limit ?? usualPageSize));
    return {
      offset: wholeNumber(given.start ?? 0, 0),
      limit: limit === -1 ? -1 : wholeNumber(limit, 0),
      paged: false,
    };
  }
  if (given.page === undefined && given.pageSize === undefined) return undefined;
  const size = Math.min(wholeNumber(given.pageSize ?? usualPageSize, 1), largestPageSize);
  return { offset: (wholeNumber(given.page ?? 1, 1) - 1) * size, limit: size, paged: true };
}

function wholeNumber(given: Given, least: number): number {
  const number = Number(textOf(given));
  if (!Number.isSafeInteger(number) || number < least)
    throw new HttpError(400, `"${given}" isn't a valid page or limit`);
  return number;
}
