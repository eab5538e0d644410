import type { SearchIndexes } from '../search/searchIndexes';
import { getShape } from './collections/shape';
import type { ContentStore, RecordData, Row } from './contentStore';
import { present } from './query/readRecords';
import { plainRecords } from './query/recordQuery';
import { sql } from './query/sql';

const rowsAtOnce = 2000;
const nobody = 0;

/** The search server finds what the tables hold: all of it at the start, then every change. */
export function keepSearchIndexes(store: ContentStore, search: SearchIndexes) {
  const documents = (collection: string, rows: readonly Row[], ...relations: string[]) => {
    const populate = new Map(relations.map((relation) => [relation, plainRecords]));
    return present(store, getShape(collection), rows, { ...plainRecords, populate }, nobody);
  };
  follow(store, 'brands', search.brand, (rows) => documents('brands', rows));
  follow(store, 'product-filters', search['product-filter'], (rows) =>
    documents('product-filters', rows, 'brand_details'),
  );
  // A barcode names its product by the id alone.
  follow(store, 'eans', search.ean, (rows) =>
    documents('eans', rows).map((document, index) => {
      const { product_details } = JSON.parse(rows[index]!.data) as RecordData;
      return { ...document, product_details };
    }),
  );
}

function follow(
  store: ContentStore,
  collection: string,
  index: SearchIndexes[keyof SearchIndexes],
  documents: (rows: readonly Row[]) => { id: number }[],
) {
  let last = 0;
  for (;;) {
    const rows = store.rows(collection, sql('WHERE t.id > ? ORDER BY t.id LIMIT ?', last, rowsAtOnce));
    if (rows.length === 0) break;
    index.put(documents(rows));
    last = rows.at(-1)!.id;
  }
  store.watch(collection, (id, row) => (row ? index.put(documents([row])) : index.remove(id)));
}
