import { createIdTokens, type IdTokens } from '../cloud/idTokens';
import type { RealCloud } from '../cloud/realCloud';
import { seedDemoAccount } from '../demo-account/seedDemoAccount';
import { requestLanguage } from '../frame/requestLanguage';
import {
  HttpError,
  type ServerAnswer,
  type ServerContext,
  type ServerRequest,
  type Service,
} from '../frame/service';
import type { PhotoReader } from '../photos/photoReader';
import type { SearchIndexes } from '../search/searchIndexes';
import { absolutePictures } from '../pictures/absolutePictures';
import { accountActions } from './actions/accountActions';
import { analysisActions } from './actions/analysisActions';
import type { Actions } from './actions/action';
import { bulkActions } from './actions/bulkActions';
import { faceScanActions } from './actions/faceScanActions';
import { learningActions } from './actions/learningActions';
import { talkAsStaff, messageActions } from './actions/messageActions';
import { onePerAccount } from './actions/onePerAccount';
import { reviewActions } from './actions/reviewActions';
import { shelfPhotoActions } from './actions/shelfPhotoActions';
import { shapes, type Shape } from './collections/shape';
import { forOneAnswer, mostInAnswer, openContentStore, type RecordData, type Row } from './contentStore';
import { keepSearchIndexes } from './keepSearchIndexes';
import { listAnswer, singleAnswer } from './query/answers';
import { readBracketNotation } from './query/bracketNotation';
import type { Viewer } from './query/filterSql';
import { dataOf } from './query/given';
import { findRecords, present } from './query/readRecords';
import { plainRecords, readRecordQuery, type RecordQuery } from './query/recordQuery';
import { sql } from './query/sql';
import { fillCatalogue, type Catalogue } from './seed/fillCatalogue';
import { createSession } from './session/session';
import { receiveUploads, removeHalfPictures, servePicture } from './uploads/uploads';
import { readTexts } from './write/readTexts';
import { createUnknownFields } from './write/unknownFields';
import { createRecord, ownRow, removeRecords, updateRecord } from './write/writeRecords';

const actions: Actions = {
  ...accountActions,
  ...analysisActions,
  ...bulkActions,
  ...onePerAccount(faceScanActions),
  ...learningActions,
  ...messageActions,
  ...reviewActions,
  ...onePerAccount(shelfPhotoActions),
};

export interface ContentOptions {
  catalogue?: Catalogue;
  /** The search indexes, which follow every change of products, brands and barcodes. */
  search?: SearchIndexes;
  /** Reads the photos that the app sends for analysis, by their addresses. */
  photoAt?: PhotoReader;
  /** Checks the ID tokens of the cloud; deleting an account there makes its tokens invalid here. */
  idTokens?: IdTokens | RealCloud;
  /** Whether there is a demo account, whose password everybody knows. */
  hasDemoAccount?: boolean;
}

/** Everything under "/api/": records of all collections, and the few requests with an answer of their own. */
export function createContentService(
  context: ServerContext,
  {
    catalogue,
    search,
    photoAt = async () => undefined,
    idTokens = createIdTokens(context),
    hasDemoAccount = true,
  }: ContentOptions = {},
): Service {
  const store = openContentStore(context);
  if (catalogue) fillCatalogue(store, catalogue);
  if (hasDemoAccount) seedDemoAccount(store, context);
  removeHalfPictures(context.dataDir);
  if (search) keepSearchIndexes(store, search);
  const session = createSession(context, store, idTokens);
  const tellUnknown = createUnknownFields(context.log);

  async function answer(request: ServerRequest): Promise<unknown> {
    const { method } = request;
    const segments = request.path.slice('/api/'.length).split('/').filter(Boolean);
    const [name = '', target = '', argument = ''] = segments.map(decodeURIComponent);
    const path = `${method} ${target ? `${name}/${target}` : name}`;
    if (path === 'POST firebase/auth') return session.signIn(request);
    if (name === 'staff' && target === 'messages') return talkAsStaff(store, context, request);
    const viewer = withoutSignIn.has(path) ? 0 : session.viewerOf(request);
    if (path === 'POST upload') return receiveUploads(store, context, request, viewer);

    // Requests for accounts include drafts: accounts have no `publishedAt`, and users may see their own drafts.
    const query = {
      ...readRecordQuery(readBracketNotation(request.query), name === 'users' ? 'preview' : 'live'),
      language: requestLanguage(request),
    };
    if (!viewer) await request.body(longestOfStranger);
    const body = method === 'POST' || method === 'PUT' ? readTexts(await request.json()) : undefined;
    const action = Object.hasOwn(actions, path) ? actions[path] : undefined;
    if (action) return action({ store, context, viewer, query, body, photoAt, argument });

    const shape = shapes.get(name);
    if (!shape || shape.isInner || argument) throw new HttpError(404, 'Not Found');
    return answerRecords(shape, { method, target, query, body }, viewer);
  }

  function answerRecords(
    shape: Shape,
    { method, target, query, body }: RecordsRequest,
    viewer: Viewer,
  ): unknown {
    if (method === 'GET' && !target) {
      return listAnswer(findRecords(forOneAnswer(store), shape, query, viewer), query.page);
    }
    const id = target ? recordId(target) : 0;
    if (method === 'GET') {
      const wanted = { ...query, page: plainRecords.page, locale: undefined };
      const [record] = findRecords(forOneAnswer(store), shape, wanted, viewer, sql('t.id = ?', id)).records;
      if (!record) throw new HttpError(404, 'Not Found');
      return singleAnswer(record);
    }

    if (shape.access === 'catalogue') throw new HttpError(405, `${shape.name} can only be read`);
    if (body) tellUnknown(shape, dataOf(body));
    const written = (row: Row) => singleAnswer(present(forOneAnswer(store), shape, [row], query, viewer)[0]);
    if (method === 'POST' && !target) return written(createRecord(store, shape, dataOf(body), viewer));
    if (method === 'PUT' && target) return written(updateRecord(store, shape, id, dataOf(body), viewer));
    if (method === 'DELETE' && target) {
      const row = ownRow(store, shape, id, viewer);
      removeRecords(store, shape, [row]);
      return written(row);
    }
    throw new HttpError(405, 'Method Not Allowed');
  }

  return {
    name: 'content',
    async handle(request) {
      if (request.path.startsWith('/uploads/')) return servePicture(context.dataDir, request.path);
      if (!request.path.startsWith('/api/')) return undefined;
      // The app's reachability check.
      if (request.path === '/api/ping') return { status: 200 };
      return asAnswer(await answer(request), request);
    },
    close: () => store.close(),
  };
}

/** Requests without a token: the app sends them when it starts, before anybody is signed in. */
const withoutSignIn = new Set(['POST log-app-opens', 'GET global-messages']);

/** The longest body without a token, in bytes: what a phone tells about itself. */
const longestOfStranger = 10_000;

interface RecordsRequest {
  method: string;
  target: string;
  query: RecordQuery;
  body: unknown;
}

/**
 * How many of `most` characters are left after writing the value as JSON. Lists have a loop of their own, because
 * `Object.entries` of all their elements takes longer than making the answer.
 */
function charactersLeft(value: unknown, most: number): number {
  if (typeof value === 'string') return most - value.length;
  if (typeof value !== 'object' || value === null) return most - 4;
  let left = most;
  if (Array.isArray(value)) {
    for (const inner of value) if ((left = charactersLeft(inner, left)) < 0) break;
  } else {
    for (const name in value) {
      left = charactersLeft((value as RecordData)[name], left - name.length);
      if (left < 0) break;
    }
  }
  return left;
}

function recordId(text: string): number {
  const id = Number(text);
  if (!/^\d+$/.test(text) || !Number.isSafeInteger(id)) throw new HttpError(404, 'Not Found');
  return id;
}

function asAnswer(body: unknown, request: ServerRequest): ServerAnswer {
  if (typeof body === 'string') return { status: 200, body };
  if (charactersLeft(body, mostInAnswer) < 0) throw new HttpError(400, 'The answer would be too large');
  const text = absolutePictures(JSON.stringify(body), request);
  return { status: 200, headers: { 'content-type': 'application/json' }, body: text };
}
