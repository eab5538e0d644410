import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import type { Shape } from '../collections/shape';
import { backFieldSql, type Viewer } from '../query/filterSql';
import type { Given } from '../query/given';
import { sql } from '../query/sql';
import { readFields } from './readFields';
import { writeRules } from './writeRules';

/** A record that the viewer may change. The records of others count as missing. */
export function ownRow(store: ContentStore, shape: Shape, id: number, viewer: Viewer): Row {
  const row = store.find(shape.name, id);
  if (row?.owner !== viewer) throw new HttpError(404, 'Not Found');
  return row;
}

export function createRecord(store: ContentStore, shape: Shape, given: Given, viewer: Viewer): Row {
  return createRecords(store, shape, [given], viewer)[0]!;
}

/** Creates all records in one transaction, or none. */
export function createRecords(
  store: ContentStore,
  shape: Shape,
  list: readonly Given[],
  viewer: Viewer,
): Row[] {
  return store.transaction(() => {
    const rows = list.map((given) => create(store, shape, given, viewer));
    writeRules[shape.name]?.afterAll?.(store, rows);
    return rows;
  });
}

function create(store: ContentStore, shape: Shape, given: Given, viewer: Viewer): Row {
  const { data, publishedAt } = readFields(store, shape, given, viewer);
  const twin = findTwin(store, shape, data, viewer);
  if (twin) return change(store, shape, twin, addTo(shape, twin, data), publishedAt, viewer);

  const rule = writeRules[shape.name];
  const row = store.insert(
    shape.name,
    viewer,
    { ...data, ...rule?.before?.(store, data, viewer) },
    publishedAt,
  );
  return rule?.after?.(store, row, undefined) ?? row;
}

export function updateRecord(
  store: ContentStore,
  shape: Shape,
  id: number,
  given: Given,
  viewer: Viewer,
): Row {
  return store.transaction(() => {
    const row = ownRow(store, shape, id, viewer);
    const { data, publishedAt } = readFields(store, shape, given, viewer, row);
    return change(store, shape, row, data, publishedAt, viewer);
  });
}

export function removeRecords(store: ContentStore, shape: Shape, rows: readonly Row[]) {
  store.transaction(() => {
    for (const row of rows) writeRules[shape.name]?.beforeRemoval?.(store, row);
    store.remove(
      shape.name,
      rows.map((row) => row.id),
    );
  });
}

function change(
  store: ContentStore,
  shape: Shape,
  row: Row,
  data: RecordData,
  publishedAt: string | null | undefined,
  viewer: Viewer,
): Row {
  const rule = writeRules[shape.name];
  const added = rule?.before?.(store, data, viewer, row);
  const changed = store.update(shape.name, row, { ...data, ...added }, { publishedAt });
  return rule?.after?.(store, changed, row) ?? changed;
}

/** The user's earlier record with the same unique value, which a new one would double. */
function findTwin(store: ContentStore, shape: Shape, data: RecordData, viewer: Viewer): Row | undefined {
  const field = shape.onePer.find((name) => name === 'owner' || data[name] != null);
  if (!field) return undefined;
  const value = field === 'owner' ? viewer : (data[field] as string | number);
  return store.rows(
    shape.name,
    sql(`WHERE t.owner = ? AND ${backFieldSql(field)} = ? LIMIT 1`, viewer, value),
  )[0];
}

/** Merges a new record into the user's earlier one: missing fields stay, and lists of relations grow. */
function addTo(shape: Shape, twin: Row, data: RecordData): RecordData {
  const before = readRow(twin);
  const added = Object.entries(data)
    .filter(([, value]) => value !== null)
    .map(([name, value]) => {
      const isList = shape.members.get(name)?.kind === 'many';
      return [
        name,
        isList ? [...new Set([...((before[name] as number[]) ?? []), ...(value as number[])])] : value,
      ];
    });
  return Object.fromEntries(added);
}
