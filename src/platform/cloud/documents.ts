import type { DocumentData, QueryConstraint } from 'firebase/firestore/lite';

import { loadOnce } from '../loading/loadOnce';
import { patience, within } from '../network/patience';
import { loadCloudAuth } from './auth';

export type DocumentFields = DocumentData;

export interface CloudDocument {
  id: string;
  fields: DocumentFields;
}

/**
 * `merge` lays the fields over the document, which it creates if need be; an empty map empties the stored one.
 * `removeField` takes one field away, its name taken literally; `remove` deletes the whole document.
 */
export type DocumentWrite =
  | { path: string; merge: DocumentFields }
  | { path: string; removeField: string }
  | { path: string; remove: true };

export interface IdRange {
  /** The first and the last id of the range; both belong to it. */
  from?: string;
  to?: string;
}

export interface DocumentFilter extends IdRange {
  equals?: Record<string, string | number | boolean>;
}

export interface DocumentQuery extends DocumentFilter {
  /** The id of the last document of the page before. */
  after?: string;
  order?: 'asc' | 'desc';
  limit?: number;
}

/** Firestore takes the ID token from the auth library, which must be initialised before it. */
const loadDocuments = loadOnce(async () => {
  await loadCloudAuth();
  return import('./documentsSdk');
});

export async function readDocument(path: string): Promise<DocumentFields | undefined> {
  const { database, doc, getDoc } = await loadDocuments();
  return (await within(patience, getDoc(doc(database, path)))).data();
}

/** A transaction: all writes take effect together, or none does. */
export async function writeDocuments(writes: DocumentWrite[]): Promise<void> {
  const { database, deleteField, doc, FieldPath, writeBatch } = await loadDocuments();
  const batch = writeBatch(database);
  for (const write of writes) {
    const document = doc(database, write.path);
    if ('merge' in write) batch.set(document, write.merge, { merge: true });
    else if ('remove' in write) batch.delete(document);
    else batch.update(document, new FieldPath(write.removeField), deleteField());
  }
  await within(patience, batch.commit());
}

/** A collection's documents in the order of their ids. */
export async function listDocuments(
  collectionPath: string,
  { after, order = 'asc', limit: count, ...filter }: DocumentQuery = {},
): Promise<CloudDocument[]> {
  const sdk = await loadDocuments();
  const constraints: QueryConstraint[] = [
    ...constraintsOf(sdk, filter),
    sdk.orderBy(sdk.documentId(), order),
  ];
  if (after !== undefined) constraints.push(sdk.startAfter(after));
  if (count !== undefined) constraints.push(sdk.limit(count));
  const query = sdk.query(sdk.collection(sdk.database, collectionPath), ...constraints);
  const found = await within(patience, sdk.getDocs(query));
  return found.docs.map((document) => ({ id: document.id, fields: document.data() }));
}

/** A count on the server, without reading the documents. */
export async function countDocuments(collectionPath: string, filter: DocumentFilter = {}): Promise<number> {
  const sdk = await loadDocuments();
  const documents = sdk.collection(sdk.database, collectionPath);
  const query = sdk.query(documents, ...constraintsOf(sdk, filter));
  return (await within(patience, sdk.getCount(query))).data().count;
}

function constraintsOf(
  { documentId, where }: typeof import('./documentsSdk'),
  { equals = {}, from, to }: DocumentFilter,
): QueryConstraint[] {
  return [
    ...Object.entries(equals).map(([field, value]) => where(field, '==', value)),
    ...(from === undefined ? [] : [where(documentId(), '>=', from)]),
    ...(to === undefined ? [] : [where(documentId(), '<=', to)]),
  ];
}
