import { HttpError } from '../../frame/service';
import { mostRows, readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import { getShape, memberOf, type Member, type Shape } from '../collections/shape';
import { backFieldSql, columnOf, filterSql, visibleSql, whereSql, type Viewer } from './filterSql';
import { recordOf } from './given';
import { everything, type Page, type RecordQuery } from './recordQuery';
import { join, sql, type Sql } from './sql';

/** A record as answers hold it: flat, with its populated relations. */
export type ContentRecord = { id: number } & RecordData;

export interface FoundRecords {
  records: ContentRecord[];
  total: number;
}

/** Finds records of any collection, and what the query populates in them. */
export function findRecords(
  store: ContentStore,
  shape: Shape,
  query: RecordQuery,
  viewer: Viewer,
  extraCondition?: Sql,
): FoundRecords {
  const conditions = [
    visibleSql(shape, viewer),
    shape.name === 'compare-products' ? withoutForeignScans(query, viewer) : undefined,
    extraCondition,
    filterSql(shape, query.filters, viewer),
    publishedSql(shape, query),
    // Records without a locale hold all translations themselves, so no language leaves them out.
    query.locale && shape.members.has('locale')
      ? sql(`coalesce(t.data ->> 'locale', ?) = ?`, query.locale, query.locale)
      : undefined,
  ];
  const where = whereSql(conditions);
  const rows = store.rows(shape.name, join([where, orderSql(shape, query.sort), limitSql(query.page)], ' '));
  const { offset, limit } = query.page;
  const isEnd = (limit < 0 || rows.length < limit) && (rows.length > 0 || offset === 0);
  const total = isEnd ? offset + rows.length : store.count(shape.name, where);
  return { records: present(store, shape, rows, query, viewer), total };
}

/** Scans are private: a comparison of some is for those alone to whom its author has sent the link, which holds the slug. */
function withoutForeignScans({ filters }: RecordQuery, viewer: Viewer): Sql | undefined {
  if (typeof recordOf(filters).slug === 'string') return undefined;
  return sql(`(t.owner = ? OR coalesce(json_array_length(t.data, '$.product_scans'), 0) = 0)`, viewer);
}

/** Turns rows into the records of an answer, with everything that the query populates. */
export function present(
  store: ContentStore,
  shape: Shape,
  rows: readonly Row[],
  query: RecordQuery,
  viewer: Viewer,
): ContentRecord[] {
  const language = shape.isTranslated ? query.language : undefined;
  const stored = rows.map((row) => inLanguage(readRow(row), language));
  const toRecord = recordMaker(shape, query.fields, viewer);
  const records = rows.map((row, index) => toRecord(row, stored[index]!));
  // For an empty answer, SQLite would still go through all records to find relations.
  if (records.length === 0) return records;

  for (const [name, wanted] of withEverything(shape, query.populate)) {
    const inner = { ...wanted, language: query.language };
    const member = shape.members.get(name);
    if (member?.kind === 'part') {
      records.forEach((record, index) => (record[name] = stored[index]![name] ?? null));
    } else if (member?.kind === 'one' || member?.kind === 'many') {
      populateStored(store, name, member, { rows, stored, records }, inner, viewer);
    } else if (member?.kind === 'back') {
      populateBack(store, name, member, { rows, stored, records }, inner, viewer);
    }
  }
  return records;
}

export function inLanguage(data: RecordData, language = ''): RecordData {
  const translations = (data.translations ?? {}) as Record<string, RecordData>;
  return Object.hasOwn(translations, language) ? { ...data, ...translations[language] } : data;
}

interface Parents {
  rows: readonly Row[];
  stored: readonly RecordData[];
  records: readonly ContentRecord[];
}

/**
 * Prepares the chosen fields once, and returns the function that turns a row into a record: lists have thousands of
 * rows.
 */
function recordMaker(shape: Shape, chosen: ReadonlySet<string> | undefined, viewer: Viewer) {
  for (const name of chosen ?? []) memberOf(shape, name);
  const wanted = chosen ? shape.fields.filter((name) => chosen.has(name)) : shape.fields;
  const times = wanted.filter(isTime);
  const own = wanted.filter((name) => name !== 'id' && name !== 'user_id' && !isTime(name));
  const open = own.filter((name) => !shape.privateFields.has(name));
  const tellsOwner = wanted.includes('user_id');

  return (row: Row, data: RecordData): ContentRecord => {
    const isForeign = shape.access !== 'catalogue' && row.owner !== viewer;
    const record: ContentRecord = { id: row.id };
    for (const name of isForeign ? open : own) record[name] = data[name] ?? null;
    if (tellsOwner && !isForeign) record.user_id = row.owner;
    for (const name of times) record[name] = row[name];
    return record;
  };
}

function isTime(name: string): name is 'createdAt' | 'updatedAt' | 'publishedAt' {
  return name === 'createdAt' || name === 'updatedAt' || name === 'publishedAt';
}

/** The most ids in the relations of an answer's records, five times the app's largest page: each is looked up. */
const mostListed = 100_000;

/** Relations whose ids lie in the records. */
function populateStored(
  store: ContentStore,
  name: string,
  { kind, to }: Extract<Member, { kind: 'one' | 'many' }>,
  { rows, stored, records }: Parents,
  query: RecordQuery,
  viewer: Viewer,
) {
  const shape = getShape(to);
  const idsOf = (data: RecordData) =>
    kind === 'one' ? [data[name]] : ((data[name] as unknown[] | undefined) ?? []);
  const listed = stored.flatMap(idsOf);
  if (listed.length > mostListed)
    throw new HttpError(400, 'The answer would be too large: ask for a part of it');
  const wanted = [...new Set(listed)].filter((id) => typeof id === 'number');
  const found = related(
    store,
    shape,
    [sql('t.id IN (SELECT value FROM json_each(?))', JSON.stringify(wanted))],
    { ...query, page: everything },
    viewer,
  );
  const byId = new Map(found.map((entry, position) => [entry.row.id, { ...entry, position }]));

  records.forEach((record, index) => {
    // A shared list shows what its author put into it, and nothing else that isn't the viewer's.
    const isOpen = ({ row }: Found) =>
      shape.access !== 'own' || row.owner === viewer || row.owner === rows[index]!.owner;
    if (kind === 'one') {
      const entry = byId.get(stored[index]![name] as number);
      record[name] = entry && isOpen(entry) ? entry.record : null;
      return;
    }
    const entries = idsOf(stored[index]!)
      .map((id) => (id === null ? null : byId.get(id as number)))
      .filter((entry) => entry === null || (entry !== undefined && isOpen(entry)));
    if (query.sort.length > 0) entries.sort((one, other) => (one?.position ?? -1) - (other?.position ?? -1));
    record[name] = slice(entries, query.page).map((entry) => entry && entry.record);
  });
}

/** Relations that other records keep to these ones. */
function populateBack(
  store: ContentStore,
  name: string,
  { from, by, single }: Extract<Member, { kind: 'back' }>,
  { rows, records }: Parents,
  query: RecordQuery,
  viewer: Viewer,
) {
  const shape = getShape(from);
  const field = backFieldSql(by);
  const ids = JSON.stringify(rows.map((row) => row.id));
  const { text, values } = whereSql([
    sql(`${field} IN (SELECT value FROM json_each(?))`, ids),
    visibleSql(shape, viewer),
  ]);
  // A subquery finds the ids first: sorted in the same query, SQLite would go through all records of the user.
  const conditions = [sql(`t.id IN (SELECT t.id FROM "${from}" t ${text})`, ...values)];
  // Only with a single parent can the database read just the page that was asked for.
  const [read, shown] = rows.length === 1 ? [query.page, everything] : [everything, query.page];
  const byParent = new Map<unknown, ContentRecord[]>();
  for (const { row, record } of related(store, shape, conditions, { ...query, page: read }, viewer)) {
    const parent = by === 'owner' ? row.owner : readRow(row)[by];
    const siblings = byParent.get(parent);
    if (siblings) siblings.push(record);
    else byParent.set(parent, [record]);
  }
  records.forEach((record, index) => {
    const children = byParent.get(rows[index]!.id) ?? [];
    record[name] = single ? (children.at(-1) ?? null) : slice(children, shown);
  });
}

interface Found {
  row: Row;
  record: ContentRecord;
}

function related(
  store: ContentStore,
  shape: Shape,
  conditions: readonly (Sql | undefined)[],
  query: RecordQuery,
  viewer: Viewer,
): Found[] {
  const where = whereSql([
    ...conditions,
    publishedSql(shape, query),
    filterSql(shape, query.filters, viewer),
  ]);
  const rows = store.rows(shape.name, join([where, orderSql(shape, query.sort), limitSql(query.page)], ' '));
  const records = present(store, shape, rows, query, viewer);
  return rows.map((row, index) => ({ row, record: records[index]! }));
}

function publishedSql(shape: Shape, { onlyPublished }: RecordQuery): Sql | undefined {
  return onlyPublished && shape.drafts ? sql('t.publishedAt IS NOT NULL') : undefined;
}

function withEverything(shape: Shape, populate: RecordQuery['populate']): Iterable<[string, RecordQuery]> {
  const all = populate.get('*');
  if (!all) return populate;
  const names = [...shape.members.keys()].filter((name) => !shape.fields.includes(name));
  return names.map((name) => [name, populate.get(name) ?? all]);
}

function orderSql(shape: Shape, sort: RecordQuery['sort']): Sql {
  const terms = sort.flatMap(([name, direction]) => {
    const member = memberOf(shape, name);
    // Sorting by a private field would give its values away.
    if (['json', 'part', 'many', 'back', 'owner'].includes(member.kind) || shape.privateFields.has(name))
      return [];
    // As in PostgreSQL, records without a number come last in ascending order.
    const isOpen = member.kind === 'number' && direction === 'ASC';
    return [`${columnOf(shape, name, member).folded} ${direction}${isOpen ? ' NULLS LAST' : ''}`];
  });
  // The id breaks ties: records of the same moment could otherwise change places between two pages.
  return sql(`ORDER BY ${[...terms, `t.id ${sort.at(-1)?.[1] ?? 'ASC'}`].join(', ')}`);
}

const limitSql = ({ offset, limit }: Page): Sql =>
  sql('LIMIT ? OFFSET ?', limit < 0 ? mostRows : Math.min(limit, mostRows), offset);

function slice<Entry>(entries: Entry[], { offset, limit }: Page): Entry[] {
  return limit < 0 && offset === 0 ? entries : entries.slice(offset, limit < 0 ? undefined : offset + limit);
}
