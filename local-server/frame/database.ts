import Libsql from 'libsql';
import { join } from 'node:path';

import { HttpError, type ServerContext } from './service';

export type SqlValue = string | number | null | Buffer;

/** One SQLite file. A finished write survives a crash of the process. */
export interface Database {
  run(sql: string, ...values: SqlValue[]): void;
  get<Row>(sql: string, ...values: SqlValue[]): Row | undefined;
  /** All rows of a query. Not for BLOB columns: libsql returns another type for them than in `get`. */
  all<Row>(sql: string, ...values: SqlValue[]): Row[];
  /** Keeps all that `work` writes, or nothing. A transaction inside a transaction is part of the outer one. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
}

const mostStatements = 1000;

/** SQLite's own bounds on a statement. Only the filters of a request come near them. */
const isTooLong = /parser stack overflow|expression tree is too large|too many SQL variables/i;

/** Opens `<data folder>/<name>.sqlite`; `schema` is run at every start, so it says "IF NOT EXISTS". */
export function openDatabase(context: ServerContext, name: string, schema: string): Database {
  const file = new Libsql(join(context.dataDir, `${name}.sqlite`));
  file.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON;');
  file.exec(schema);

  // libsql crashes the process when a closed database is used, which a late request could do.
  const mustBeOpen = () => {
    if (!file.open) throw new Error(`The database "${name}" is closed`);
  };
  const prepare = (sql: string) => {
    try {
      return file.prepare<[SqlValue[]]>(sql);
    } catch (error) {
      if (isTooLong.test(String(error))) throw new HttpError(400, 'The filter is too complicated');
      throw error;
    }
  };
  const prepared = new Map<string, Libsql.Statement<[SqlValue[]]>>();
  const statement = (sql: string) => {
    mustBeOpen();
    let known = prepared.get(sql);
    if (!known) {
      // Filters from clients make ever new statements: the cache of prepared ones must not keep them all.
      if (prepared.size >= mostStatements) prepared.clear();
      known = prepare(sql);
      prepared.set(sql, known);
    }
    return known;
  };

  return {
    run: (sql, ...values) => void statement(sql).run(values),
    get<Row>(sql: string, ...values: SqlValue[]) {
      const row = statement(sql).get(values) as (Row & object) | undefined;
      // libsql adds its own timings as a column.
      if (row) Reflect.deleteProperty(row, '_metadata');
      return row;
    },
    all: <Row>(sql: string, ...values: SqlValue[]) => statement(sql).all(values) as Row[],
    transaction(work) {
      mustBeOpen();
      if (file.inTransaction) return work();
      file.exec('BEGIN IMMEDIATE');
      try {
        const result = work();
        file.exec('COMMIT');
        return result;
      } catch (error) {
        // SQLite rolls back by itself when the disk is full.
        if (file.inTransaction) file.exec('ROLLBACK');
        throw error;
      }
    },
    close() {
      if (!file.open) return;
      // Truncates the write-ahead log, which can be as large as the database: libsql doesn't do so on closing.
      file.exec('PRAGMA wal_checkpoint(TRUNCATE)');
      file.close();
    },
  };
}
