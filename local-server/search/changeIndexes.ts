import { parseJson } from '../frame/parseJson';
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
    index.declare(readSettings((await bodyOf(request)) as Parameters<typeof readSettings>[0]));
    return task('settingsUpdate', 'enqueued');
  }
  if (what === 'documents' && request.method === 'POST') {
    const documents = await bodyOf(request);
    if (!Array.isArray(documents) || !documents.every((document) => Number.isSafeInteger(document?.id)))
      throw new SearchError(400, 'malformed_payload', 'The documents must be a list of records with an id.');
    index.put(documents as SearchDocument[]);
    return task('documentAdditionOrUpdate', 'enqueued');
  }
  return undefined;
}

/** JSON without the usual limit: only the operator can send it, and it may hold a whole catalogue. */
const bodyOf = async (request: ServerRequest) => parseJson((await request.body()).toString('utf8'), Infinity);

const task = (type: string, status: string) => ({ uid: 0, taskUid: 0, type, status, error: null });
