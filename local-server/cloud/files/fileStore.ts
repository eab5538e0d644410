import { randomUUID } from 'node:crypto';

import type { Database } from '../../frame/database';

export interface StoredFile {
  path: string;
  contentType: string;
  size: number;
  /** Part of the download address: who has it may read the file. */
  token: string;
  createdAt: number;
}

export const fileTable = `
  CREATE TABLE IF NOT EXISTS files (
    path TEXT PRIMARY KEY, contentType TEXT NOT NULL, size INTEGER NOT NULL, token TEXT NOT NULL,
    createdAt INTEGER NOT NULL, bytes BLOB NOT NULL);
`;

export type FileStore = ReturnType<typeof openFileStore>;

export function openFileStore(database: Database) {
  return {
    get: (path: string) =>
      database.get<StoredFile>(
        'SELECT path, contentType, size, token, createdAt FROM files WHERE path = ?',
        path,
      ),
    bytes: (path: string) =>
      database.get<{ bytes: Buffer }>('SELECT bytes FROM files WHERE path = ?', path)?.bytes,
    put: (
      path: string,
      contentType: string,
      bytes: Buffer,
      createdAt: number,
      token = randomUUID() as string,
    ) =>
      database.run(
        'INSERT OR REPLACE INTO files VALUES (?, ?, ?, ?, ?, ?)',
        path,
        contentType,
        bytes.length,
        token,
        createdAt,
        bytes,
      ),
    remove: (path: string) => database.run('DELETE FROM files WHERE path = ?', path),
    /** All paths below a folder, however deep; the prefix ends with "/". */
    pathsBelow: (prefix: string) =>
      database
        .all<{ path: string }>(
          'SELECT path FROM files WHERE path >= ? AND path < ? ORDER BY path',
          ...allBelow(prefix),
        )
        .map(({ path }) => path),
    countBelow: (prefix: string) =>
      database.get<{ count: number }>(
        'SELECT count(*) AS count FROM files WHERE path >= ? AND path < ?',
        ...allBelow(prefix),
      )!.count,
  };
}

/** All texts that begin with the prefix, as a range from the first to the last: SQLite finds ranges by the index. */
const allBelow = (prefix: string) => [prefix, `${prefix}\u{10ffff}`];
