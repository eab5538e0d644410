import { linkedBarcode } from '../../catalogue/barcode';
import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { sql } from '../query/sql';

/** The id of the product that a barcode belongs to. */
export function productOf(store: ContentStore, ean: string): number | undefined {
  const known = findBarcode(store, ean);
  const product = known && (readRow(known).product_details as number | null);
  return product ?? undefined;
}

function findBarcode(store: ContentStore, ean: string): Row | undefined {
  return store.rows('eans', sql(`WHERE t.data ->> 'ean' = ?`, ean))[0];
}

/** Makes a barcode find the product that a user has named. It never moves from one product to another. */
export function linkBarcode(
  store: ContentStore,
  ean: string,
  product: RecordData & { id: number },
  viewer: Viewer,
) {
  const linked = productOf(store, ean);
  if (linked === product.id) return;
  if (linked) throw new HttpError(400, 'This barcode belongs to another product');

  // The link gets a new record: the next version of the catalogue replaces the records that came with the server.
  const known = findBarcode(store, ean);
  if (known) store.remove('eans', [known.id]);
  store.insert('eans', viewer, linkedBarcode(ean, product));
}
