import { openDatabase, type Database } from '../frame/database';
import { HttpError, type ServerContext } from '../frame/service';
import { names, type Collection } from './collections/collection';
import { collections } from './collections/collections';
import { getShape } from './collections/shape';
import { folded, foldedName } from './query/foldedText';
import type { Sql } from './query/sql';
import { isLog, refuseTooMany, year, type OwnRecords } from './write/recordLimits';

/** A record as it lies in its table; `data` is the JSON of its fields, parts and the ids of its relations. */
export interface Row {
  id: number;
  owner: number;
  createdAt: string;
  updatedAt: string;
  publishedAt: string | null;
  data: string;
}

/** A record's fields, parts and ids of relations, by name. */
export type RecordData = Record<string, unknown>;

/**
 * The longest answer in characters, which takes a tenth of a second. A short query can ask for the whole catalogue or,
 * since relations lead back to where they came from, for the same records a million times.
 */
export const mostInAnswer = 8_000_000;

/** The cost of a record beside its data: creating one takes as long as writing so many characters. */
export const charactersOfRecord = 1000;

/** One row more than an answer can hold: queries stop there, and an answer with so many is refused. */
export const mostRows = mostInAnswer / charactersOfRecord + 1;

export function readRow(row: Row): RecordData {
  return JSON.parse(row.data);
}

export interface ContentStore {
  rows(collection: string, rest: Sql): Row[];
  /** Some fields of all records, in a fraction of the time that whole rows take. */
  values<Field extends string>(
    collection: string,
    ...fields: Field[]
  ): ({ id: number } & Record<Field, unknown>)[];
  /** The record with this id; undefined also when the id isn't a number. */
  find(collection: string, id: unknown): Row | undefined;
  /** The user's record in a collection with one for each user. */
  findOwn(collection: string, owner: number): Row | undefined;
  count(collection: string, rest: Sql): number;
  /**
   * Refuses an owner who has too many records already, or whose account is gone: it may be deleted while a photo of
   * theirs is being judged.
   */
  insert(collection: string, owner: number, data: RecordData, publishedAt?: string | null): Row;
  /** Changes the given fields and leaves the others as they are. */
  update(collection: string, row: Row, changes: RecordData, times?: UpdateTimes): Row;
  remove(collection: string, ids: readonly number[]): void;
  /** Everything that `work` writes is kept, or nothing of it. */
  transaction<Result>(work: () => Result): Result;
  /** A transaction with another `createdAt` than now, for the demo account's past. */
  transactionAt<Result>(moment: string, work: () => Result): Result;
  /** Replaces the records that came with an earlier version of the server. */
  importRecords(collection: string, records: Iterable<ImportedRecord>): void;
  /** Runs `work` unless it has already been done with this version in this data folder. */
  once(what: string, version: string, work: () => void): void;
  /** The listener is called after each insert, update and removal (then without a row) in the collection. */
  watch(collection: string, listener: (id: number, row?: Row) => void): void;
  close(): void;
}

/** Undefined leaves `publishedAt` as it is, and sets `updatedAt` to now. */
export interface UpdateTimes {
  publishedAt?: string | null;
  updatedAt?: string;
}

/** A record that comes with the server: flat, with the ids of its relations. */
export interface ImportedRecord extends RecordData {
  id: number;
  /** The id of an account; records without an owner belong to nobody who can sign in. */
  owner?: number;
  createdAt?: string;
  updatedAt?: string;
  publishedAt?: string | null;
}

/** Records that are added later get higher ids, so that a new version of the catalogue can't overwrite them. */
export const lastImportedId = 1_000_000;

/** The store for making one answer: reading more than an answer may hold is refused. */
export function forOneAnswer(store: ContentStore): ContentStore {
  let left = mostInAnswer;
  return {
    ...store,
    rows(collection, rest) {
      const rows = store.rows(collection, rest);
      for (const { data } of rows) left -= data.length + charactersOfRecord;
      if (left < 0) throw new HttpError(400, 'The answer would be too large: ask for a part of it');
      return rows;
    },
  };
}

export function openContentStore(context: ServerContext): ContentStore {
  const database = openDatabase(context, 'content', schema());
  startNumbering(database);
  const now = () => new Date(context.now()).toISOString();
  const listeners = new Map<string, ((id: number, row?: Row) => void)[]>();
  /**
   * The running transaction: its writes share one time stamp, and listeners are called after the commit. What its owner
   * has in a collection is counted once, not for each of two hundred records.
   */
  let running: { moment: string; news: (() => void)[]; known: Map<string, OwnRecords> } | undefined;
  const time = () => running?.moment ?? now();
  const tell = (collection: string, id: number, row?: Row) => {
    for (const listener of listeners.get(collection) ?? []) {
      if (running) running.news.push(() => listener(id, row));
      else listener(id, row);
    }
  };

  function mustHaveRoom(collection: string, owner: number, added: OwnRecords) {
    if (owner === 0) return;
    const lately = 'FILTER (WHERE updatedAt > ?1)';
    const own = `SELECT count(*) ${isLog(collection) ? lately : ''} AS count,
      total(octet_length(data)) ${lately} AS bytes FROM "${collection}" WHERE owner = ?2`;
    const key = `${collection} ${owner}`;
    const lastYear = new Date(context.now() - year).toISOString();
    const { count, bytes } = running?.known.get(key) ?? database.get<OwnRecords>(own, lastYear, owner)!;
    const total = { count: count + added.count, bytes: bytes + added.bytes };
    refuseTooMany(collection, total);
    running?.known.set(key, total);
  }

  function transaction<Result>(work: () => Result): Result {
    if (running) return work();
    const current = { moment: now(), news: [] as (() => void)[], known: new Map<string, OwnRecords>() };
    running = current;
    let result: Result;
    try {
      result = database.transaction(work);
    } finally {
      running = undefined;
    }
    for (const report of current.news) report();
    return result;
  }

  return {
    rows: (collection, { text, values }) =>
      database.all<Row>(`SELECT t.* FROM "${collection}" t ${text}`, ...values),
    values: (collection, ...fields) =>
      database.all(
        `SELECT id, ${fields.map((field) => `data ->> '${field}' AS "${field}"`).join()} FROM "${collection}"`,
      ),
    find: (collection, id) =>
      database.get<Row>(`SELECT * FROM "${collection}" WHERE id = ?`, Number(id) || 0),
    findOwn: (collection, owner) =>
      database.get<Row>(`SELECT * FROM "${collection}" WHERE owner = ? ORDER BY id LIMIT 1`, owner),
    count: (collection, { text, values }) =>
      database.get<{ total: number }>(`SELECT count(*) AS total FROM "${collection}" t ${text}`, ...values)!
        .total,

    insert(collection, owner, data, publishedAt = time()) {
      const text = encode(collection, data);
      mustHaveRoom(collection, owner, { count: 1, bytes: text.length });
      const row = database.get<Row>(
        `INSERT INTO "${collection}" (owner, createdAt, updatedAt, publishedAt, data) SELECT ?1, ?2, ?2, ?3, ?4
          WHERE ?1 = 0 OR EXISTS (SELECT 1 FROM users WHERE id = ?1) RETURNING *`,
        owner,
        time(),
        publishedAt,
        text,
      );
      if (!row) throw new HttpError(401, 'The account has been deleted');
      tell(collection, row.id, row);
      return row;
    },

    update(collection, row, changes, { publishedAt = row.publishedAt, updatedAt = time() } = {}) {
      const text = encode(collection, { ...readRow(row), ...changes });
      const growth = text.length - row.data.length;
      if (growth > 0) mustHaveRoom(collection, row.owner, { count: 0, bytes: growth });
      const changed = database.get<Row>(
        `UPDATE "${collection}" SET updatedAt = ?, publishedAt = ?, data = ? WHERE id = ? RETURNING *`,
        updatedAt,
        publishedAt,
        text,
        row.id,
      )!;
      tell(collection, row.id, changed);
      return changed;
    },

    remove(collection, ids) {
      database.run(
        `DELETE FROM "${collection}" WHERE id IN (SELECT value FROM json_each(?))`,
        JSON.stringify(ids),
      );
      for (const id of ids) tell(collection, id);
    },

    transaction,

    transactionAt: (moment, work) =>
      transaction(() => {
        const current = running!;
        const present = current.moment;
        current.moment = moment;
        try {
          return work();
        } finally {
          current.moment = present;
        }
      }),

    importRecords(collection, records) {
      const insert = `INSERT OR REPLACE INTO "${collection}" (id, owner, createdAt, updatedAt, publishedAt, data)
        VALUES (?, ?, ?, ?, ?, ?)`;
      transaction(() => {
        database.run(`DELETE FROM "${collection}" WHERE id <= ?`, lastImportedId);
        for (const record of records) {
          const {
            id,
            owner = 0,
            createdAt = time(),
            updatedAt = createdAt,
            publishedAt = createdAt,
            ...data
          } = record;
          database.run(insert, id, owner, createdAt, updatedAt, publishedAt, encode(collection, data));
        }
      });
    },

    once(what, version, work) {
      const done = database.get<{ version: string }>('SELECT version FROM done WHERE what = ?', what);
      if (done?.version === version) return;
      transaction(() => {
        work();
        database.run('INSERT OR REPLACE INTO done (what, version) VALUES (?, ?)', what, version);
      });
    },

    watch(collection, listener) {
      listeners.set(collection, [...(listeners.get(collection) ?? []), listener]);
    },

    close: () => database.close(),
  };
}

function encode(collection: string, data: RecordData): string {
  const { searched } = getShape(collection);
  if (searched.length === 0) return JSON.stringify(data);
  const texts = searched.map((name) => [foldedName(name), folded(String(data[name] ?? ''))]);
  return JSON.stringify({ ...data, ...Object.fromEntries(texts) });
}

function schema(): string {
  const tables = Object.entries(collections).map(
    ([name, collection]) => `
      CREATE TABLE IF NOT EXISTS "${name}" (
        id INTEGER PRIMARY KEY AUTOINCREMENT,
        owner INTEGER NOT NULL,
        createdAt TEXT NOT NULL,
        updatedAt TEXT NOT NULL,
        publishedAt TEXT,
        data TEXT NOT NULL
      );
      ${indexes(name, collection)}`,
  );
  return `CREATE TABLE IF NOT EXISTS done (what TEXT PRIMARY KEY, version TEXT NOT NULL); ${tables.join('')}`;
}

function indexes(name: string, { index, onePer }: Collection): string {
  const columns = names(index).map((field) => [field, `data ->> '${field}'`] as const);
  // An index for unique fields: creating a record looks for an earlier one with the same value.
  const unique = names(onePer)
    .filter((field) => field !== 'owner')
    .map((field) => [`owner and ${field}`, `owner, data ->> '${field}'`] as const);
  return [['owner', 'owner'] as const, ...columns, ...unique]
    .map(([field, column]) => `CREATE INDEX IF NOT EXISTS "${name} ${field}" ON "${name}" (${column});`)
    .join('');
}

function startNumbering(database: Database) {
  database.transaction(() => {
    for (const name of Object.keys(collections)) {
      database.run(
        `INSERT INTO sqlite_sequence (name, seq) SELECT ?, ? WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = ?)`,
        name,
        lastImportedId,
        name,
      );
    }
  });
}
