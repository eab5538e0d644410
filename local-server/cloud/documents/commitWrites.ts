import { userCollections } from '@/platform/cloud/userPlaces';

import { HttpError } from '../../frame/service';
import { mustOwn, pathOfName } from './documentName';
import { collectionOf, type DocumentStore, type StoredDocument } from './documentStore';
import {
  compareValues,
  numberOf,
  readField,
  setField,
  type DocumentFields,
  type DocumentValue,
} from './documentValue';
import { parseFieldPath } from './fieldPath';

interface FieldTransform {
  fieldPath: string;
  setToServerValue?: 'REQUEST_TIME';
  increment?: DocumentValue;
  appendMissingElements?: { values?: DocumentValue[] };
  removeAllFromArray?: { values?: DocumentValue[] };
}

export interface DocumentWrite {
  update?: { name: string; fields?: DocumentFields };
  delete?: string;
  /** A partial update: only the named fields are changed, and those that `fields` lacks are removed. */
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: FieldTransform[];
  currentDocument?: { exists?: boolean };
}

/** The largest collection, in documents and bytes: fifty years of days. Each query goes through all of them. */
const mostDocuments = 20_000;
const longestCollection = 10_000_000;

/** The largest document, in bytes: a day of the photo journal with five hundred photos. */
const longestDocument = 250_000;

/** Applies all writes in their order, or none. */
export function commitWrites(
  store: DocumentStore,
  writes: readonly DocumentWrite[],
  uid: string,
  time: string,
) {
  store.transaction(() => {
    // Each document is read and written once, however many of the writes change it.
    const documents = new Map<string, StoredDocument | undefined>();
    for (const write of writes) {
      const path = pathOfName(write.update?.name ?? write.delete ?? '');
      mustOwn(path, uid);
      if (write.update && !isEmptied(path)) throw new HttpError(403, 'Missing permissions');
      const known = documents.has(path) ? documents.get(path) : store.get(path);
      documents.set(path, changed(path, known, write, time));
    }
    for (const [path, document] of documents) {
      if (document) store.put(document);
      else store.remove(path);
    }
    const isFull = [...new Set([...documents.keys()].map(collectionOf))].some((collection) => {
      const { count, bytes, longest } = store.sizeOf(collection);
      return count > mostDocuments || bytes > longestCollection || (longest ?? 0) > longestDocument;
    });
    if (isFull) throw new HttpError(400, 'There is no room for more documents');
  });
  return { writeResults: writes.map(() => ({ updateTime: time })), commitTime: time };
}

/** Whether deleting the account also deletes this path. All other paths are refused, since they would stay for ever. */
function isEmptied(path: string): boolean {
  const [, , collection, , ...deeper] = path.split('/');
  return !collection || (deeper.length === 0 && userCollections.some((name) => name === collection));
}

/** The document after a write; undefined when that deletes it. */
function changed(
  path: string,
  known: StoredDocument | undefined,
  write: DocumentWrite,
  time: string,
): StoredDocument | undefined {
  const mustExist = write.currentDocument?.exists;
  if (mustExist === true && !known) throw new HttpError(404, `There is no document ${path}`);
  if (mustExist === false && known) throw new HttpError(409, `The document ${path} exists`);
  if (!write.update) return undefined;

  const given = write.update.fields ?? {};
  const fields = write.updateMask ? (known?.fields ?? {}) : given;
  for (const fieldPath of write.updateMask?.fieldPaths ?? []) {
    const names = parseFieldPath(fieldPath);
    setField(fields, names, readField(given, names));
  }
  for (const transform of write.updateTransforms ?? []) {
    const names = parseFieldPath(transform.fieldPath);
    setField(fields, names, transformed(readField(fields, names), transform, time));
  }
  return { path, fields, createTime: known?.createTime ?? time, updateTime: time };
}

function transformed(old: DocumentValue | undefined, transform: FieldTransform, time: string): DocumentValue {
  const { setToServerValue, increment, appendMissingElements, removeAllFromArray } = transform;
  if (setToServerValue === 'REQUEST_TIME') return { timestampValue: time };
  if (increment) {
    const sum = (old ? numberOf(old) || 0 : 0) + numberOf(increment);
    const isWhole = !('doubleValue' in increment) && !(old && 'doubleValue' in old);
    return isWhole ? { integerValue: String(sum) } : { doubleValue: sum };
  }
  const values = old?.arrayValue?.values ?? [];
  const has = (list: readonly DocumentValue[], value: DocumentValue) =>
    list.some((one) => compareValues(one, value) === 0);
  if (appendMissingElements) {
    const missing = (appendMissingElements.values ?? []).filter((value) => !has(values, value));
    return { arrayValue: { values: [...values, ...missing] } };
  }
  if (removeAllFromArray) {
    const unwanted = removeAllFromArray.values ?? [];
    return { arrayValue: { values: values.filter((value) => !has(unwanted, value)) } };
  }
  throw new HttpError(400, `No such change of a field: ${Object.keys(transform).join(', ')}`);
}
