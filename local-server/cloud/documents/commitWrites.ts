import { HttpError } from '../../frame/service';
import { mustOwn, pathOfName } from './documentName';
import type { DocumentStore } from './documentStore';
import {
  compareValues,
  numberOf,
  readField,
  withField,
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
  /** Only these fields are changed; one of them that `fields` lacks is removed. */
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: FieldTransform[];
  currentDocument?: { exists?: boolean };
}

/** Applies all writes in their order, or none. */
export function commitWrites(
  store: DocumentStore,
  writes: readonly DocumentWrite[],
  uid: string,
  time: string,
) {
  store.transaction(() => {
    for (const write of writes) apply(store, write, uid, time);
  });
  return { writeResults: writes.map(() => ({ updateTime: time })), commitTime: time };
}

function apply(store: DocumentStore, write: DocumentWrite, uid: string, time: string) {
  const path = pathOfName(write.update?.name ?? write.delete ?? '');
  mustOwn(path, uid);
  const known = store.get(path);
  const mustExist = write.currentDocument?.exists;
  if (mustExist === true && !known) throw new HttpError(404, `There is no document ${path}`);
  if (mustExist === false && known) throw new HttpError(409, `The document ${path} exists`);

  if (!write.update) {
    store.remove(path);
    return;
  }
  const given = write.update.fields ?? {};
  let fields = write.updateMask ? (known?.fields ?? {}) : given;
  for (const fieldPath of write.updateMask?.fieldPaths ?? []) {
    const names = parseFieldPath(fieldPath);
    fields = withField(fields, names, readField(given, names));
  }
  for (const transform of write.updateTransforms ?? []) {
    const names = parseFieldPath(transform.fieldPath);
    fields = withField(fields, names, transformed(readField(fields, names), transform, time));
  }
  store.put({ path, fields, createTime: known?.createTime ?? time, updateTime: time });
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
