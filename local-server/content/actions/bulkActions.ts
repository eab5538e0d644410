import { HttpError } from '../../frame/service';
import { getShape } from '../collections/shape';
import { forOneAnswer } from '../contentStore';
import { listAnswer } from '../query/answers';
import { filterSql, visibleSql, whereSql } from '../query/filterSql';
import { dataOf, recordOf } from '../query/given';
import { findRecords, present } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { createRecords, removeRecords } from '../write/writeRecords';
import type { Action, Actions } from './action';

export const bulkActions: Actions = {
  'POST user-saved-products/bulk-create': createAll('user-saved-products'),
  'POST user-routines-products/bulk-create': createAll('user-routines-products'),

  'POST user-saved-products/bulkDelete': ({ store, viewer, body }) => {
    const shape = getShape('user-saved-products');
    const condition = filterSql(shape, recordOf(dataOf(body)).deleteMe, viewer);
    // An empty condition would delete every record of the user.
    if (!condition) throw new HttpError(400, 'deleteMe must say which saved products to delete');
    const rows = store.rows(shape.name, whereSql([visibleSql(shape, viewer), condition]));
    removeRecords(store, shape, rows);
    return { count: rows.length };
  },

  'GET submitted-products/findMine': ({ store, viewer, query }) =>
    listAnswer(findRecords(forOneAnswer(store), getShape('submitted-products'), query, viewer), query.page),
};

/** How many records can be created at a time: more than a shelf or a routine holds. */
const mostAtOnce = 200;

function createAll(collection: string): Action {
  const shape = getShape(collection);
  return ({ store, viewer, body }) => {
    const list = dataOf(body);
    if (!Array.isArray(list)) throw new HttpError(400, 'data must be a list of records');
    if (list.length > mostAtOnce) throw new HttpError(400, `data can hold ${mostAtOnce} records at a time`);
    const rows = createRecords(store, shape, list, viewer);
    return { data: present(store, shape, rows, plainRecords, viewer) };
  };
}
