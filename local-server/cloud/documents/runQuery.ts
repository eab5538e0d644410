import { HttpError } from '../../frame/service';
import type { StoredDocument } from './documentStore';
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
  /** Stands before the documents that equal it. */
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

/** Each is read from every document and compared anew for each pair of them; the app names one. */
const mostOrders = 5;

/** The documents of one collection that the query asks for; `nameOf` gives a document's full name. */
export function runQuery(
  documents: readonly StoredDocument[],
  query: StructuredQuery,
  nameOf: (path: string) => string,
): StoredDocument[] {
  const valueOf = (document: StoredDocument, fieldPath: string) =>
    fieldPath === idField
      ? { referenceValue: nameOf(document.path) }
      : readField(document.fields, parseFieldPath(fieldPath));

  const orders = [...(query.orderBy ?? [])];
  if (orders.length > mostOrders) throw new HttpError(400, `At most ${mostOrders} fields sort a query`);
  if (!orders.some(({ field }) => field.fieldPath === idField)) {
    orders.push({ field: { fieldPath: idField }, direction: orders.at(-1)?.direction });
  }
  const keysOf = (document: StoredDocument) => orders.map(({ field }) => valueOf(document, field.fieldPath));
  const compareKeys = (one: readonly (DocumentValue | undefined)[], other: readonly DocumentValue[]) => {
    for (const [index, value] of other.entries()) {
      const order = compareValues(one[index] ?? { nullValue: null }, value);
      if (order !== 0) return orders[index]?.direction === 'DESCENDING' ? -order : order;
    }
    return 0;
  };

  const { startAt, endAt } = query;
  const found = documents
    .filter((document) => matches(query.where, (fieldPath) => valueOf(document, fieldPath)))
    .map((document) => ({ document, keys: keysOf(document) }))
    .filter(
      (row): row is { document: StoredDocument; keys: DocumentValue[] } => !row.keys.includes(undefined),
    )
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
