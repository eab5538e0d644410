import { createHash } from 'node:crypto';

import { HttpError } from '../../frame/service';
import { readRow, type ContentStore, type Row } from '../contentStore';
import { dataOf, recordOf } from '../query/given';
import { sql } from '../query/sql';
import type { Actions } from './action';

/** In every photo there is one product that the catalogue doesn't know. */
const unknownProduct = {
  name: 'Handmade rose cream',
  brand: 'Unknown',
  is_skincare_product: true,
  barcode: null,
  ingredient_list:
    'Aqua, Rosa Damascena Flower Water, Prunus Amygdalus Dulcis Oil, Cetearyl Alcohol, Glycerin, Tocopherol',
};

export const shelfPhotoActions: Actions = {
  /** Stands in for the service that reads photos: it "sees" products of the catalogue, the same in the same photo. */
  'POST product-bulk-analyses': ({ store, body }) => {
    const { img_url: address } = recordOf(dataOf(body));
    if (typeof address !== 'string' || !/^https?:/.test(address)) {
      throw new HttpError(400, 'img_url must be the address of a photo');
    }
    const photo = createHash('sha256').update(address).digest();
    const products = store.count('product-filters', sql(''));
    const seen = [photo.readUInt32BE(0), photo.readUInt32BE(4)].flatMap((number) =>
      store.rows(
        'product-filters',
        sql('ORDER BY t.id LIMIT 1 OFFSET ?', products > 0 ? number % products : 0),
      ),
    );
    return { output: [...seen.map((product) => detected(store, product)), unknownProduct] };
  },
};

function detected(store: ContentStore, product: Row) {
  const { name, brand, product_details } = readRow(product);
  const details = store.find('product-details', product_details);
  const [barcode] = store.rows('eans', sql(`WHERE t.data ->> 'product_details' = ?`, product.id));
  const { ingredients } = (details ? readRow(details) : {}) as { ingredients?: string[] };
  return {
    name,
    brand,
    is_skincare_product: true,
    barcode: barcode ? readRow(barcode).ean : null,
    ingredient_list: ingredients?.join(', ') ?? '',
  };
}
