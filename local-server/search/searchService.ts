import {
  HttpError,
  type ServerAnswer,
  type ServerContext,
  type ServerRequest,
  type Service,
} from '../frame/service';
import { absolutePictures } from '../pictures/absolutePictures';
import { changeIndexes } from './changeIndexes';
import { SearchError } from './searchError';
import type { SearchIndexes } from './searchIndexes';
import { readSearchQuery } from './searchQuery';

/** The key that the app's builds carry when none is set. */
const localKey = 'local-search-key';

/** The search server under /search, as the official client speaks to it. */
export function createSearchService(
  context: ServerContext,
  indexes: SearchIndexes,
  key = process.env.SEARCH_KEY ?? localKey,
  /** The operator's key; without one, nobody can change the indexes from outside. */
  adminKey = process.env.SEARCH_ADMIN_KEY,
): Service {
  const indexOf = (name: string) => {
    if (Object.hasOwn(indexes, name)) return indexes[name as keyof SearchIndexes];
    throw new SearchError(404, 'index_not_found', `Index \`${name}\` not found.`);
  };
  const answer = async (request: ServerRequest, path: string): Promise<object> => {
    if (path === '/health' && request.method === 'GET') return { status: 'available' };
    const isAdmin = Boolean(adminKey) && request.headers.authorization === `Bearer ${adminKey}`;
    const changed = isAdmin ? await changeIndexes(request, path, indexOf) : undefined;
    if (changed) return changed;
    if (!isAdmin) checkKey(request, key);
    const name = /^\/indexes\/([^/]+)\/search$/.exec(path)?.[1];
    if (!name || (request.method !== 'POST' && request.method !== 'GET')) {
      throw new SearchError(404, 'not_found', `The search server has nothing at ${request.method} ${path}.`);
    }
    const index = indexOf(name);
    const startedAt = performance.now();
    const query = await readSearchQuery(request);
    const { hits, total } = index.search(query);
    return {
      hits,
      query: query.text,
      processingTimeMs: Math.round(performance.now() - startedAt),
      limit: query.limit,
      offset: query.offset,
      estimatedTotalHits: total,
    };
  };

  return {
    name: 'search',
    async handle(request): Promise<ServerAnswer | undefined> {
      if (request.path !== '/search' && !request.path.startsWith('/search/')) return undefined;
      try {
        const found = await answer(request, request.path.slice('/search'.length).replace(/\/$/, ''));
        return {
          status: 200,
          headers: { 'content-type': 'application/json' },
          body: absolutePictures(JSON.stringify(found), request),
        };
      } catch (error) {
        return errorAnswer(error, context);
      }
    },
  };
}

function checkKey(request: ServerRequest, key: string) {
  const { authorization } = request.headers;
  if (!authorization) {
    throw new SearchError(
      401,
      'missing_authorization_header',
      'The Authorization header is missing. It must use the bearer authorization method.',
    );
  }
  if (authorization !== `Bearer ${key}`) {
    throw new SearchError(403, 'invalid_api_key', 'The provided API key is invalid.');
  }
}

function errorAnswer(error: unknown, context: ServerContext): ServerAnswer {
  const known =
    error instanceof SearchError
      ? error
      : error instanceof HttpError
        ? new SearchError(
            error.status,
            error.status === 413 ? 'payload_too_large' : 'malformed_payload',
            error.message,
          )
        : undefined;
  if (!known) context.log(`search failed: ${error instanceof Error ? error.stack : String(error)}`);
  const { status, code, message } = known ?? new SearchError(500, 'internal', 'The search failed.');
  const type = status >= 500 ? 'internal' : status === 401 || status === 403 ? 'auth' : 'invalid_request';
  return { status, body: { message, code, type, link: '' } };
}
