import { version } from '../../../package.json';
import { getShape } from '../collections/shape';
import { forOneAnswer, type ContentStore } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { dataOf, recordOf } from '../query/given';
import { present } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { linkProfile, newShareCode } from '../session/accounts';
import { eraseAccount } from '../session/eraseAccount';
import { readFields } from '../write/readFields';
import type { Actions } from './action';

const users = getShape('users');

export const accountActions: Actions = {
  'GET users/me': ({ store, viewer, query }) =>
    present(forOneAnswer(store), users, [store.find('users', viewer)!], query, viewer)[0],

  'PUT users/me': async ({ store, context, viewer, body }) => {
    if (recordOf(body).accountDeleted === true) {
      await eraseAccount(store, context.dataDir, viewer);
      return { id: viewer, accountDeleted: true };
    }
    const { data } = readFields(store, users, body, viewer);
    const row = store.update('users', store.find('users', viewer)!, data);
    return present(store, users, [row], plainRecords, viewer)[0];
  },

  'POST firebase/emergencyLinking': ({ store, viewer, body }) => linkProfile(store, dataOf(body), viewer),

  'GET user-datas/allCounts': ({ store, viewer }) => countEverything(store, viewer),

  'GET log-product-searches/countMe': ({ store, viewer }) => countOwn(store, 'log-product-searches', viewer),

  'GET redeemed-invite/generateCode': () => newShareCode(),

  /** The newest version in the stores; a test of the update dialog sets a higher one. */
  'GET app-version': () => ({
    data: { id: 1, currentVersion: process.env.NEWEST_APP_VERSION || version },
    meta: {},
  }),
};

function countOwn(store: ContentStore, collection: string, viewer: Viewer, condition = 'TRUE'): number {
  return store.count(collection, sql(`WHERE t.owner = ? AND ${condition}`, viewer));
}

function countEverything(store: ContentStore, viewer: Viewer) {
  const count = (collection: string, condition?: string) => countOwn(store, collection, viewer, condition);
  const [shelf] = store.rows(
    'user-saved-lists',
    sql(`WHERE t.owner = ? AND t.data ->> 'listName' = 'shelf'`, viewer),
  );
  const onShelf = `EXISTS (SELECT 1 FROM json_each(t.data, '$.saved_lists') WHERE value = ${shelf?.id ?? 0})`;
  return {
    countSavedLists: count('user-saved-lists'),
    countSavedProducts: count('user-saved-products'),
    countCompared: count('compare-products'),
    countReviews: count('product-reviews'),
    countShelf: count('user-saved-products', onShelf),
    countProductClicks: count('log-product-searches'),
    countReadContent: count('log-content-reads'),
    countScans: count('product-scans'),
    countSubmitted: count('submitted-products'),
  };
}
