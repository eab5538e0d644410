import type { SearchIndexes } from '../search/searchIndexes';
import type { ContentStore, RecordData, Row } from './contentStore';
import { sql } from './query/sql';

const rowsAtOnce = 250;

type SearchDocument = RecordData & { id: number };

/** Keeps the search indexes in step with the tables: fills them at the start, then follows every change. */
export function keepSearchIndexes(store: ContentStore, search: SearchIndexes) {
  const brands = new Map<unknown, SearchDocument>();
  follow(store, 'brands', search.brand, (brand) => {
    brands.set(brand.id, brand);
    return brand;
  });
  follow(store, 'product-filters', search['product-filter'], (product) =>
    Object.assign(product, {
      brand_details: brands.get(product.brand_details) ?? null,
      // Ingredient analyses and shops are left out of search results: only a product's own page shows them.
      product_details: undefined,
      affiliates: undefined,
    }),
  );
  follow(store, 'eans', search.ean, (barcode) => barcode);
}

function follow(
  store: ContentStore,
  collection: string,
  index: SearchIndexes[keyof SearchIndexes],
  complete: (document: SearchDocument) => SearchDocument,
) {
  // The parsed record itself is used: with tens of thousands of products, copies would double the time to start.
  const put = (rows: readonly Row[]) =>
    index.put(
      rows.map(({ id, createdAt, data }) =>
        complete(Object.assign(JSON.parse(data) as RecordData, { id, createdAt })),
      ),
    );

  let last = 0;
  for (;;) {
    const rows = store.rows(collection, sql('WHERE t.id > ? ORDER BY t.id LIMIT ?', last, rowsAtOnce));
    if (rows.length === 0) break;
    put(rows);
    last = rows.at(-1)!.id;
  }
  store.watch(collection, (id, row) => (row ? put([row]) : index.remove(id)));
}
