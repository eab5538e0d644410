import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import { getShape, type Member, type PlainKind, type Shape } from '../collections/shape';
import { visibleSql, whereSql, type Viewer } from '../query/filterSql';
import { isRecord, listOf, type Given } from '../query/given';
import { sql } from '../query/sql';

export interface GivenFields {
  data: RecordData;
  /** Undefined when the body says nothing about publishing. */
  publishedAt?: string | null;
}

/** The most related records in a list, more than a comparison has. Reading the record looks up each of them. */
const mostRelated = 200;

/** Takes from a user's body what the collection knows and what users may write; the rest is ignored. */
export function readFields(
  store: ContentStore,
  shape: Shape,
  given: Given,
  viewer: Viewer,
  row?: Row,
): GivenFields {
  if (!isRecord(given) || Array.isArray(given)) {
    throw new HttpError(400, 'The body must hold the fields of a record under "data"');
  }
  const data: RecordData = {};
  for (const [name, value] of Object.entries(given)) {
    const member = shape.members.get(name);
    if (!member || value === undefined || shape.serverFields.has(name)) continue;
    if (member.kind === 'many' && isListChange(value)) {
      const before = (row && (readRow(row)[name] as number[] | undefined)) ?? [];
      const added = readRelation(store, name, member, value.connect, viewer) as number[];
      const removed = idsOf(value.disconnect);
      data[name] = [...new Set([...before.filter((id) => !removed.includes(id)), ...added])];
    } else if (member.kind === 'one' || member.kind === 'many')
      data[name] = readRelation(store, name, member, value, viewer);
    else if (isPlain(member)) data[name] = value === null ? null : readers[member.kind](name, value);
    if (member.kind === 'many' && (data[name] as number[]).length > mostRelated)
      throw new HttpError(400, `${name} can hold ${mostRelated} records`);
  }
  linkById(store, shape, data, viewer);
  return { data, publishedAt: shape.drafts ? readPublishedAt(given.publishedAt) : undefined };
}

function isPlain(member: Member): member is { kind: PlainKind } {
  return member.kind in readers;
}

const readers: Record<PlainKind, (name: string, value: unknown) => unknown> = {
  json: (_, value) => value,
  text: (name, value) => {
    if (typeof value === 'object') throw wrongType(name, 'a text');
    return String(value);
  },
  number: (name, value) => {
    if (value === '') return null;
    const number = typeof value === 'string' ? Number(value) : value;
    if (typeof number !== 'number' || !Number.isFinite(number)) throw wrongType(name, 'a number');
    return number;
  },
  boolean: (name, value) => {
    if (value === true || value === 'true' || value === 1) return true;
    if (value === false || value === 'false' || value === 0) return false;
    throw wrongType(name, 'true or false');
  },
};

function wrongType(name: string, expected: string): HttpError {
  return new HttpError(400, `${name} must be ${expected}`, { errors: [{ path: [name] }] });
}

/** A change with `connect` and `disconnect`: it applies to the stored list, even if another phone has changed that. */
const isListChange = (given: Given): given is { connect?: Given; disconnect?: Given } =>
  isRecord(given) && ('connect' in given || 'disconnect' in given);

/** A related record comes as its id or as the record itself, as an answer held it. */
const idsOf = (given: Given) => [
  ...new Set(listOf(given).map((one) => Number(isRecord(one) ? one.id : one))),
];

function readRelation(
  store: ContentStore,
  name: string,
  { kind, to }: Extract<Member, { kind: 'one' | 'many' }>,
  given: Given,
  viewer: Viewer,
): number | number[] | null {
  const ids = idsOf(given);
  const areThese = sql('t.id IN (SELECT value FROM json_each(?))', JSON.stringify(ids));
  if (store.count(to, whereSql([areThese, visibleSql(getShape(to), viewer)])) !== ids.length) {
    throw new HttpError(400, `${name} names a record that doesn't exist`, { errors: [{ path: [name] }] });
  }
  return kind === 'many' ? ids : (ids[0] ?? null);
}

/** Some callers send `product_id`, some `product`, some both: the record gets both. */
function linkById(store: ContentStore, shape: Shape, data: RecordData, viewer: Viewer) {
  for (const [name, member] of shape.members) {
    const idField = `${name}_id`;
    if (member.kind !== 'one' || shape.members.get(idField)?.kind !== 'number') continue;
    if (data[name] != null) data[idField] = data[name];
    else if (data[idField] != null) data[name] = readRelation(store, name, member, data[idField], viewer);
  }
}

function readPublishedAt(given: Given): string | null | undefined {
  if (given === undefined || given === null) return given;
  const time = new Date(String(given));
  if (Number.isNaN(time.getTime())) throw wrongType('publishedAt', 'a time');
  return time.toISOString();
}
