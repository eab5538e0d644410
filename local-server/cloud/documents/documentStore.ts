import type { Database } from '../../frame/database';
import type { DocumentFields } from './documentValue';

export interface StoredDocument {
  /** Such as "routine_journal/u1/daily_stats/2026-01-02". */
  path: string;
  fields: DocumentFields;
  createTime: string;
  updateTime: string;
}

/** A document whose fields are parsed when first read: most queries only look at its path, which ends in the day. */
export interface ListedDocument extends StoredDocument {
  /** The fields as JSON. */
  text: string;
}

export const documentTable = `
  CREATE TABLE IF NOT EXISTS documents (
    path TEXT PRIMARY KEY, collection TEXT NOT NULL, fields TEXT NOT NULL,
    createTime TEXT NOT NULL, updateTime TEXT NOT NULL);
  CREATE INDEX IF NOT EXISTS documentsOfCollection ON documents (collection, path);
`;

interface CollectionSize {
  count: number;
  bytes: number;
  /** The bytes of the largest document. */
  longest: number | null;
}

export const collectionOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export type DocumentStore = ReturnType<typeof openDocumentStore>;

export function openDocumentStore(database: Database) {
  type Row = Record<keyof StoredDocument, string>;
  const read = ({ fields: text, ...row }: Row): ListedDocument => {
    let fields: DocumentFields | undefined;
    return {
      ...row,
      text,
      get fields() {
        return (fields ??= JSON.parse(text) as DocumentFields);
      },
    };
  };
  const columns = 'path, fields, createTime, updateTime';

  return {
    transaction: database.transaction,
    get(path: string): ListedDocument | undefined {
      const row = database.get<Row>(`SELECT ${columns} FROM documents WHERE path = ?`, path);
      return row && read(row);
    },
    /** The documents of a collection, in the order of their ids. */
    listCollection: (collection: string): ListedDocument[] =>
      database
        .all<Row>(`SELECT ${columns} FROM documents WHERE collection = ? ORDER BY path`, collection)
        .map(read),
    sizeOf: (collection: string): CollectionSize =>
      database.get<CollectionSize>(
        `SELECT count(*) AS count, total(octet_length(fields)) AS bytes, max(octet_length(fields)) AS longest
          FROM documents WHERE collection = ?`,
        collection,
      )!,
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
