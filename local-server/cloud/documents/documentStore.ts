import type { Database } from '../../frame/database';
import type { DocumentFields } from './documentValue';

export interface StoredDocument {
  /** "routine_journal/u1/daily_stats/2026-01-02" */
  path: string;
  fields: DocumentFields;
  createTime: string;
  updateTime: string;
}

export const documentTable = `
  CREATE TABLE IF NOT EXISTS documents (
    path TEXT PRIMARY KEY, collection TEXT NOT NULL, fields TEXT NOT NULL,
    createTime TEXT NOT NULL, updateTime TEXT NOT NULL);
  CREATE INDEX IF NOT EXISTS documentsOfCollection ON documents (collection, path);
`;

export const collectionOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export type DocumentStore = ReturnType<typeof openDocumentStore>;

export function openDocumentStore(database: Database) {
  type Row = Record<keyof StoredDocument, string>;
  const read = (row: Row): StoredDocument => ({ ...row, fields: JSON.parse(row.fields) as DocumentFields });
  const columns = 'path, fields, createTime, updateTime';

  return {
    transaction: database.transaction,
    get(path: string): StoredDocument | undefined {
      const row = database.get<Row>(`SELECT ${columns} FROM documents WHERE path = ?`, path);
      return row && read(row);
    },
    /** In the order of their ids. */
    listCollection: (collection: string): StoredDocument[] =>
      database
        .all<Row>(`SELECT ${columns} FROM documents WHERE collection = ? ORDER BY path`, collection)
        .map(read),
    /** In bytes. */
    sizeOf: (collection: string): number =>
      database.get<{ size: number }>(
        'SELECT total(octet_length(fields)) AS size FROM documents WHERE collection = ?',
        collection,
      )!.size,
    put({ path, fields, createTime, updateTime }: StoredDocument) {
      database.run(
        'INSERT OR REPLACE INTO documents VALUES (?, ?, ?, ?, ?)',
        path,
        collectionOf(path),
        JSON.stringify(fields),
        createTime,
        updateTime,
      );
    },
    remove: (path: string) => database.run('DELETE FROM documents WHERE path = ?', path),
  };
}
