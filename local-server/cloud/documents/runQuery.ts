import { setImmediate as nextRound } from 'node:timers/promises';

import { HttpError } from '../../frame/service';
import type { ListedDocument } from './documentStore';
import { compareValues, isSameType, readField, type DocumentValue } from './documentValue';
import { parseFieldPath } from './fieldPath';

interface FieldFilter {
  field: { fieldPath: string };
  op: string;
  value: DocumentValue;
}

interface Filter {
  fieldFilter?: FieldFilter;
  compositeFilter?: { op: 'AND' | 'OR'; filters: Filter[] };
}

interface Cursor {
  values?: DocumentValue[];
  /** Whether the cursor stands before the documents that equal its values, or behind them. */
  before?: boolean;
}

export interface StructuredQuery {
  from?: { collectionId: string }[];
  where?: Filter;
  orderBy?: { field: { fieldPath: string }; direction?: 'ASCENDING' | 'DESCENDING' }[];
  startAt?: Cursor;
  endAt?: Cursor;
  offset?: number;
  limit?: number | { value: number };
}

const idField = '__name__';

/** How many fields can sort a query; the app needs one. Each is read from every document and compared. */
const mostOrders = 5;

/** After so many characters of documents, other requests get their turn: a diary of ten years takes long. */
const readAtOnce = 250_000;

/**
 * The most characters of documents that are sorted by other fields than their name; a short document counts as two
 * hundred. The app sorts by name alone, and documents are stored in that order.
 */
const mostSorted = 1_000_000;
const shortDocument = 200;

/** The documents of one collection that the query asks for; `nameOf` gives a document's full name. */
export async function runQuery(
  documents: readonly ListedDocument[],
  query: StructuredQuery,
  nameOf: (path: string) => string,
): Promise<ListedDocument[]> {
  const valueOf = (document: ListedDocument, fieldPath: string) =>
    fieldPath === idField
      ? { referenceValue: nameOf(document.path) }
      : readField(document.fields, parseFieldPath(fieldPath));

  const orders = [...(query.orderBy ?? [])];
  if (orders.length > mostOrders) throw new HttpError(400, `At most ${mostOrders} fields sort a query`);
  if (!orders.some(({ field }) => field.fieldPath === idField)) {
    orders.push({ field: { fieldPath: idField }, direction: orders.at(-1)?.direction });
  }
  const keysOf = (document: ListedDocument) => orders.map(({ field }) => valueOf(document, field.fieldPath));
  const compareKeys = (one: readonly (DocumentValue | undefined)[], other: readonly DocumentValue[]) => {
    for (const [index, value] of other.entries()) {
      const order = compareValues(one[index] ?? { nullValue: null }, value);
      if (order !== 0) return orders[index]?.direction === 'DESCENDING' ? -order : order;
    }
    return 0;
  };

  const { startAt, endAt } = query;
  const matching: { document: ListedDocument; keys: DocumentValue[] }[] = [];
  let read = 0;
  for (const document of documents) {
    if (matches(query.where, (fieldPath) => valueOf(document, fieldPath))) {
      const keys = keysOf(document).filter((key) => key !== undefined);
      if (keys.length === orders.length) matching.push({ document, keys });
    }
    read += document.text.length;
    if (read < readAtOnce) continue;
    read = 0;
    await nextRound();
  }
  const size = matching.reduce((sum, { document }) => sum + shortDocument + document.text.length, 0);
  if (orders.length > 1 && size > mostSorted)
    throw new HttpError(400, 'So many documents are sorted by their names alone');
  const found = matching
    .sort((one, other) => compareKeys(one.keys, other.keys))
    .filter(({ keys }) => {
      const fromStart = startAt ? compareKeys(keys, startAt.values ?? []) : 1;
      const fromEnd = endAt ? compareKeys(keys, endAt.values ?? []) : -1;
      return (
        (startAt?.before ? fromStart >= 0 : fromStart > 0) && (endAt?.before ? fromEnd < 0 : fromEnd <= 0)
      );
    })
    .map(({ document }) => document);

  const { offset = 0 } = query;
  const limit = typeof query.limit === 'object' ? query.limit.value : query.limit;
  return found.slice(offset, limit === undefined ? undefined : offset + limit);
}

function matches(
  filter: Filter | undefined,
  valueOf: (fieldPath: string) => DocumentValue | undefined,
): boolean {
  if (!filter) return true;
  if (filter.compositeFilter) {
    const { op, filters } = filter.compositeFilter;
    return op === 'OR'
      ? filters.some((one) => matches(one, valueOf))
      : filters.every((one) => matches(one, valueOf));
  }
  if (!filter.fieldFilter) throw new HttpError(400, `No such filter: ${Object.keys(filter).join(', ')}`);
  const { field, op, value } = filter.fieldFilter;
  const found = valueOf(field.fieldPath);
  // As in Firestore, a document without the field never matches, not even "not equal".
  return found !== undefined && holds(found, op, value);
}

function holds(found: DocumentValue, op: string, value: DocumentValue): boolean {
  const order = compareValues(found, value);
  switch (op) {
    case 'EQUAL':
      return order === 0;
    case 'NOT_EQUAL':
      return order !== 0;
    case 'LESS_THAN':
      return order < 0 && isSameType(found, value);
    case 'LESS_THAN_OR_EQUAL':
      return order <= 0 && isSameType(found, value);
    case 'GREATER_THAN':
      return order > 0 && isSameType(found, value);
    case 'GREATER_THAN_OR_EQUAL':
      return order >= 0 && isSameType(found, value);
    case 'IN':
      return (value.arrayValue?.values ?? []).some((one) => compareValues(found, one) === 0);
    case 'ARRAY_CONTAINS':
      return (found.arrayValue?.values ?? []).some((one) => compareValues(one, value) === 0);
    default:
      throw new HttpError(400, `No such comparison: ${op}`);
  }
}
