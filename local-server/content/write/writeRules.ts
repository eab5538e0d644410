import { randomBytes } from 'node:crypto';

import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';
import { reactionTypes } from '@/learning/reactions';
import { withNewcomer } from '@/product-knowledge/routine-steps/routineOrder';
import { productsOf, usageOf, withNewMarks } from '@/routine-core/logs/dayRecord';
import type { ContentPost } from '@/server-access/endpoints/content';
import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { isRecord } from '@/server-access/isRecord';

import { HttpError } from '../../frame/service';
import { ownPicture } from '../../pictures/ownPicture';
import {
  charactersOfRecord,
  lastImportedId,
  mostInAnswer,
  readRow,
  type ContentStore,
  type RecordData,
  type Row,
} from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { sql } from '../query/sql';
import { limitMet } from './limitMet';
import { mostLogs } from './recordLimits';
import { reviewSubmission } from './reviewSubmission';

/** What a collection needs beyond its table. All of it happens in the transaction of the write. */
interface WriteRule {
  /** May refuse the data; returns the fields that the server adds. Without a row the record is new. */
  before?(store: ContentStore, data: RecordData, viewer: Viewer, row?: Row): RecordData | undefined;
  /** May change the stored record once more, and then returns it. */
  after?(store: ContentStore, row: Row, earlier: Row | undefined): Row | void;
  /** Called once with all records that one request has created. */
  afterAll?(store: ContentStore, rows: readonly Row[]): void;
  beforeRemoval?(store: ContentStore, row: Row): void;
}

/** The highest price of a product, in euro. */
const highestPrice = 100_000;

export const writeRules: Readonly<Record<string, WriteRule>> = {
  // App starts are logged without signing in, so limits for each user do nothing: only the latest are kept.
  'log-app-opens': {
    after: (store, { id }) => store.remove('log-app-opens', [id - mostLogs]),
  },

  'user-saved-lists': {
    before(store, { listName }, viewer, row) {
      if (listName === undefined) return undefined;
      mustHaveName(listName);
      const sameName = sql(
        `WHERE t.owner = ? AND t.data ->> 'listName' = ? AND t.id <> ?`,
        viewer,
        listName as string,
        row?.id ?? 0,
      );
      if (store.count('user-saved-lists', sameName) > 0) throw new HttpError(400, 'List name must be unique');
    },
  },

  'user-datas': {
    before(store, { isoCountryCode }, viewer) {
      if (typeof isoCountryCode !== 'string') return undefined;
      const account = store.find('users', viewer);
      if (account) store.update('users', account, { isoCountryCode });
      return { country_code: isoCountryCode, is_in_european_union: EU_COUNTRIES.includes(isoCountryCode) };
    },
  },

  'compare-products': {
    before(store, data, viewer, row) {
      mustHaveName(data.listName);
      mustBeShort(store, { ...(row && readRow(row)), ...data });
      // The slug stands in shared links: nobody may give a list the one of somebody else's.
      if (row) return { slug: readRow(row).slug };
      const author = store.find('users', viewer);
      const isTaken =
        store.count('compare-products', sql(`WHERE t.data ->> 'slug' = ?`, data.slug as string)) > 0;
      const slug = data.slug && !isTaken ? data.slug : `slug-list-${randomBytes(6).toString('hex')}`;
      const dynamicLink = `/ExploreStack/Compare?slug=${encodeURIComponent(String(slug))}`;
      return { slug, owner: author && readRow(author).uid, dynamicLink };
    },
  },

  'user-routines': {
    before(_, { product_order }) {
      if (Array.isArray(product_order) && product_order.length > longestOrder)
        throw new HttpError(400, `product_order can hold ${longestOrder} products`);
      return undefined;
    },
    beforeRemoval(store, { id, owner }) {
      const products = store.rows(
        'user-routines-products',
        sql(`WHERE t.owner = ? AND t.data ->> 'routine' = ?`, owner, id),
      );
      store.remove(
        'user-routines-products',
        products.map((product) => product.id),
      );
    },
  },

  // Keeps `product_order` complete: screens would place a missing product differently.
  'user-routines-products': {
    afterAll(store, rows) {
      const steps = new Map<number, ProductSchedule | undefined>();
      const stepOf = (id: number) => {
        if (!steps.has(id)) {
          const product = store.find('user-routines-products', id);
          steps.set(id, product && (readRow(product).schedule as ProductSchedule | undefined));
        }
        return steps.get(id);
      };
      for (const row of rows) reorder(store, row, (order) => withNewcomer(order, row.id, stepOf));
    },
    beforeRemoval: (store, row) => reorder(store, row, (order) => order.filter((id) => id !== row.id)),
  },

  // Two phones that tick at the same moment both send the whole day: of each, only the marks that it names are new.
  'log-tracker-routines': {
    before(_, { routine_log, product_log }, _viewer, row) {
      const products = productsOf({ product_log });
      if (products.length > longestDay)
        throw new HttpError(400, `product_log can hold ${longestDay} products`);
      const marks = isRecord(routine_log) ? routine_log.marks : undefined;
      if (!isRecord(marks)) return undefined;
      const { amList = {}, pmList = {} } = usageOf(routine_log);
      const sent = { due: { amList, pmList }, product_log: products, marks: usageOf(marks) };
      return { ...withNewMarks(row ? readRow(row) : {}, sent) };
    },
  },

  'product-reviews': {
    before(_, { overall }) {
      const isRating = overall == null || (Number(overall) >= 0 && Number(overall) <= 5);
      if (!isRating) throw new HttpError(400, 'overall must lie between 0 and 5');
      return undefined;
    },
    after(store, row, earlier) {
      for (const review of [earlier, row]) countReviews(store, review);
    },
    beforeRemoval: (store, row) => countReviews(store, row, row.id),
  },

  'log-quizzes': {
    after(store, row, earlier) {
      countOutcome(store, row, earlier);
    },
  },

  'user-saved-contents': {
    after: (store, row, earlier) => countReaction(store, earlier, row),
    beforeRemoval: (store, row) => countReaction(store, row, undefined),
  },

  // Only photos on this server are accepted, because shared comparisons show the scan to others.
  'product-scans': {
    before: (_, { front_photo }) =>
      front_photo ? { front_photo: ownPicture(front_photo) ?? null } : undefined,
  },

  'submitted-products': {
    before(_, { price }) {
      const isPrice = price == null || (Number(price) >= 0 && Number(price) <= highestPrice);
      if (!isPrice) throw new HttpError(400, `price must lie between 0 and ${highestPrice}`);
      return undefined;
    },
    after: reviewSubmission,
  },
};

/** The most products in a routine's order, five times a long routine. Each new product is compared with all of them. */
const longestOrder = 200;

/** The most products in a day's log, more than all routines of a user hold. Each new one is compared with all. */
const longestDay = 1000;

/** The longest comparison, in characters: 25 fit into an answer. It can hold fifty products, or half as many scans. */
const longestComparison = mostInAnswer / 26;

/** A user's own product counts as at least so many characters in a comparison, because its texts can still grow. */
const longestSubmitted = 8000;

function mustHaveName(listName: unknown) {
  if (listName === '') throw new HttpError(400, 'A list needs a name that can be seen.');
}

function mustBeShort(store: ContentStore, { products = [], product_scans = [] }: RecordData) {
  const compared = [
    ['product-filters', products],
    ['product-scans', product_scans],
  ] as const;
  const length = compared
    .flatMap(([collection, ids]) =>
      store.rows(
        collection,
        sql('WHERE t.id IN (SELECT value FROM json_each(?))', JSON.stringify(ids ?? [])),
      ),
    )
    .reduce(
      (sum, { id, data }) =>
        sum + charactersOfRecord + Math.max(data.length, id > lastImportedId ? longestSubmitted : 0),
      0,
    );
  if (length > longestComparison)
    throw limitMet('comparedProducts', 'Please compare fewer products at a time.');
}

function reorder(store: ContentStore, product: Row, change: (order: number[]) => number[]) {
  const routine = store.find('user-routines', readRow(product).routine);
  const order = routine && readRow(routine).product_order;
  // An empty order means that nobody has sorted the routine yet.
  if (Array.isArray(order) && order.length > 0) {
    store.update('user-routines', routine!, { product_order: change(order) });
  }
}

/**
 * Keeps the number and the average of a product's ratings in the product, for lists that sort by them. A review without
 * a rating counts as none, not as one of no stars.
 */
function countReviews(store: ContentStore, review: Row | undefined, without = 0) {
  const product = review && store.find('product-filters', readRow(review).product);
  if (!product) return;
  const ratings = store
    .rows('product-reviews', sql(`WHERE t.data ->> 'product' = ? AND t.id <> ?`, product.id, without))
    .map((row) => readRow(row).overall)
    .filter((rating) => typeof rating === 'number');
  const average = ratings.reduce((sum, rating) => sum + rating, 0) / (ratings.length || 1);
  const counts = { number_of_reviews: ratings.length, review_score: Math.round(average * 10) / 10 };
  store.update('product-filters', product, counts, { updatedAt: product.updatedAt });
}

/**
 * The letter (a, b, c…) under which a quiz counts an outcome. The app only sends letters of outcomes that others have
 * reached before; for a first one, the outcome's text tells the letter.
 */
function letterOf({ completed, outcome, outcome_letter: letter }: RecordData, quiz: RecordData) {
  if (!completed) return undefined;
  if (typeof letter === 'string' && /^[a-z]$/.test(letter)) return letter;
  const inAllLanguages = [quiz, ...Object.values((quiz.translations ?? {}) as Record<string, RecordData>)];
  const places = inAllLanguages.map(({ options }) =>
    ((options ?? []) as RecordData[]).findIndex((option) => option.outcome === outcome),
  );
  const place = Math.max(...places);
  return place < 0 ? undefined : String.fromCharCode(97 + place);
}

/** Keeps a quiz's `user_results`: how many users finished it, and how many with which outcome. */
function countOutcome(store: ContentStore, row: Row, earlier: Row | undefined) {
  const quiz = store.find('content-quizzes', readRow(row).quiz);
  if (!quiz) return;
  const data = readRow(quiz);
  const [before, now] = [earlier, row].map((log) => log && letterOf(readRow(log), data));
  if (before === now) return;

  const results = { ...(data.user_results as Record<string, number> | undefined) };
  const add = (name: string, change: number) => (results[name] = Math.max(0, (results[name] ?? 0) + change));
  if (before) add(before, -1);
  if (now) add(now, 1);
  add('users', Number(Boolean(now)) - Number(Boolean(before)));
  // A new count leaves `updatedAt` as it is, because lists show the quizzes that were changed last first.
  store.update('content-quizzes', quiz, { user_results: results }, { updatedAt: quiz.updatedAt });
}

/** Keeps the number of each reaction in the post: the reactions themselves would be too many to send. */
function countReaction(store: ContentStore, before: Row | undefined, now: Row | undefined) {
  const changes = [
    [before, -1],
    [now, 1],
  ] as const;
  for (const [row, change] of changes) {
    const { post: id, reactionText } = row ? readRow(row) : {};
    const post = store.find('app-contents', id);
    const type = reactionTypes.find((known) => known.type === reactionText)?.type;
    if (!post || !type) continue;
    const { reaction_counts, saved_count } = readRow(post) as unknown as ContentPost;
    const counts = {
      reaction_counts: { ...reaction_counts, [type]: (reaction_counts?.[type] ?? 0) + change },
      saved_count: (saved_count ?? 0) + change,
    };
    store.update('app-contents', post, counts, { updatedAt: post.updatedAt });
  }
}
