import { HttpError } from '../../frame/service';
import { getShape } from '../collections/shape';
import { isRecord } from '../query/bracketNotation';
import { listAnswer } from '../query/answers';
import { filterSql } from '../query/filterSql';
import { findRecords, present } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { createRecord, dataOf, removeRecords } from '../write/writeRecords';
import type { Action, Actions } from './action';

export const bulkActions: Actions = {
  'POST user-saved-products/bulk-create': createAll('user-saved-products'),
  'POST user-routines-products/bulk-create': createAll('user-routines-products'),

  'POST user-saved-products/bulkDelete': ({ store, viewer, body }) => {
    const shape = getShape('user-saved-products');
    const data = dataOf(body);
    const condition = filterSql(shape, isRecord(data) ? data.deleteMe : undefined, viewer);
    // Without a condition it would be all of them.
    if (!condition) throw new HttpError(400, 'deleteMe must say which saved products to delete');
    const rows = store.rows(
      shape.name,
      sql(`WHERE t.owner = ? AND ${condition.text}`, viewer, ...condition.values),
    );
    removeRecords(store, shape, rows);
    return { count: rows.length };
  },

  'GET submitted-products/findMine': ({ store, viewer, query }) =>
    listAnswer(findRecords(store, getShape('submitted-products'), query, viewer), query.page),
};

/** All of them or none. */
function createAll(collection: string): Action {
  const shape = getShape(collection);
  return ({ store, viewer, body }) => {
    const list = dataOf(body);
    if (!Array.isArray(list)) throw new HttpError(400, 'data must be a list of records');
    const rows = store.transaction(() => list.map((one) => createRecord(store, shape, one, viewer)));
    return { data: present(store, shape, rows, plainRecords, viewer) };
  };
}
