import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import { sql } from '../query/sql';

/** Barcodes are kept with 14 digits, as the app asks for them. */
export function readBarcode(given: unknown): string | undefined {
  const digits = String(given ?? '').trim();
  return /^\d{8,14}$/.test(digits) ? digits.padStart(14, '0') : undefined;
}

/** The product that the barcode finds. */
export function productOf(store: ContentStore, ean: string): number | undefined {
  const known = findBarcode(store, ean);
  const product = known && (readRow(known).product_details as number | null);
  return product ?? undefined;
}

function findBarcode(store: ContentStore, ean: string): Row | undefined {
  return store.rows('eans', sql(`WHERE t.data ->> 'ean' = ?`, ean))[0];
}

/** From now on the barcode finds the product. It never moves from one product to another. */
export function linkBarcode(store: ContentStore, ean: string, product: RecordData & { id: number }) {
  const linked = productOf(store, ean);
  if (linked === product.id) return;
  if (linked) throw new HttpError(400, 'This barcode belongs to another product');

  const { id, name, brand, consistency, super_group, image_list_link, image_main_link } = product;
  const fields = {
    ean,
    name,
    brand,
    consistency,
    main_group: super_group,
    image_list_link,
    image_main_link,
    product_details: id,
  };
  // A record of its own: the next version of the catalogue replaces those that came with the server.
  const known = findBarcode(store, ean);
  if (known) store.remove('eans', [known.id]);
  store.insert('eans', 0, fields);
}
