import { HttpError, type ServerContext, type Service } from '../../frame/service';
import { absolutePictures } from '../../pictures/absolutePictures';
import { callerOf } from '../caller';
import type { IdTokens } from '../idTokens';
import { commitWrites, type DocumentWrite } from './commitWrites';
import { mustOwn, pathOfName } from './documentName';
import type { DocumentStore, ListedDocument } from './documentStore';
import { runQuery, type StructuredQuery } from './runQuery';

/** A request's path: the database, perhaps a parent document, and the operation behind the last colon. */
const address = /^\/v1\/(projects\/[^/]+\/databases\/[^/]+\/documents)(?:\/(.+))?:([A-Za-z]+)$/;

/**
 * The longest query or field transform, in characters of JSON; the app needs a third. Each condition is checked for
 * every document, each transformed value for a whole list.
 */
const longestQuestion = 2000;

function mustBeShort(asked: unknown) {
  if (asked && JSON.stringify(asked).length > longestQuestion)
    throw new HttpError(400, `More than ${longestQuestion} characters are asked for at a time`);
}

interface Body {
  documents?: string[];
  writes?: DocumentWrite[];
  structuredQuery?: StructuredQuery;
  structuredAggregationQuery?: { aggregations?: { alias: string }[]; structuredQuery: StructuredQuery };
}

/** Stores the user's daily statistics and photo journal. */
export function createDocumentService(
  context: ServerContext,
  store: DocumentStore,
  idTokens: IdTokens,
): Service {
  return {
    name: 'documents',
    async handle(request) {
      // The path is checked before decoding: a malformed "%" in another service's path must not fail here.
      if (!request.path.startsWith('/v1/')) return undefined;
      const [, root, parent = '', operation] = address.exec(decodeURIComponent(request.path)) ?? [];
      if (!root) return undefined;
      const uid = callerOf(request, idTokens);
      const body = (await request.json()) as Body;
      const time = new Date(context.now()).toISOString();
      const nameOf = (path: string) => `${root}/${path}`;
      /** The stored JSON of the fields is sent as it is: parsing it and writing it again would take much longer. */
      const present = (key: string, { path, text, createTime, updateTime }: ListedDocument) => {
        const rest = JSON.stringify({ name: nameOf(path), createTime, updateTime }).slice(1);
        return `{"${key}":{"fields":${text},${rest},"readTime":"${time}"}`;
      };

      const answer = (documents: readonly string[]) => ({
        status: 200,
        headers: { 'content-type': 'application/json' },
        body: absolutePictures(`[${documents.join()}]`, request),
      });

      const find = (query: StructuredQuery | undefined) => {
        const collection = [parent, query?.from?.[0]?.collectionId].filter(Boolean).join('/');
        mustOwn(collection, uid);
        mustBeShort(query);
        return runQuery(store.listCollection(collection), query ?? {}, nameOf);
      };

      switch (operation) {
        case 'batchGet': {
          mustBeShort(body.documents);
          const answers = (body.documents ?? []).map((name) => {
            const path = pathOfName(name);
            mustOwn(path, uid);
            const document = store.get(path);
            return document ? present('found', document) : JSON.stringify({ missing: name, readTime: time });
          });
          return answer(answers);
        }
        case 'commit':
          mustBeShort(body.writes?.flatMap(({ updateTransforms = [] }) => updateTransforms));
          return { status: 200, body: commitWrites(store, body.writes ?? [], uid, time) };
        case 'runQuery': {
          const documents = await find(body.structuredQuery);
          return answer(documents.map((document) => present('document', document)));
        }
        case 'runAggregationQuery': {
          const { aggregations = [], structuredQuery } = body.structuredAggregationQuery ?? {};
          const count = { integerValue: String((await find(structuredQuery)).length) };
          const aggregateFields = Object.fromEntries(aggregations.map(({ alias }) => [alias, count]));
          return { status: 200, body: [{ result: { aggregateFields }, readTime: time }] };
        }
        default:
          throw new HttpError(404, `Documents know no operation "${operation}"`);
      }
    },
  };
}
