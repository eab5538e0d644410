import type { ServerRequest } from '../frame/service';
import { SearchError } from './searchError';
import type { SearchDocument, SearchIndex } from './searchIndex';
import { readSettings } from './searchIndexes';

const address = /^\/indexes\/([^/]+)\/(settings|documents)$/;

/**
 * Meilisearch's requests that change settings and documents. They are done synchronously, so every task that is asked
 * for afterwards has succeeded. Undefined for any other request.
 */
export async function changeIndexes(
  request: ServerRequest,
  path: string,
  indexOf: (name: string) => SearchIndex,
): Promise<object | undefined> {
  if (/^\/tasks\/\d+$/.test(path) && request.method === 'GET') return task('taskCompletion', 'succeeded');
  const [, name, what] = address.exec(path) ?? [];
  if (!name) return undefined;
  const index = indexOf(name);
  if (what === 'settings' && request.method === 'PATCH') {
    index.declare(readSettings((await request.json()) as Parameters<typeof readSettings>[0]));
    return task('settingsUpdate', 'enqueued');
  }
  if (what === 'documents' && request.method === 'POST') {
    const documents = await request.json();
    if (!Array.isArray(documents) || !documents.every((document) => Number.isSafeInteger(document?.id)))
      throw new SearchError(400, 'malformed_payload', 'The documents must be a list of records with an id.');
    index.put(documents as SearchDocument[]);
    return task('documentAdditionOrUpdate', 'enqueued');
  }
  return undefined;
}

const task = (type: string, status: string) => ({ uid: 0, taskUid: 0, type, status, error: null });
