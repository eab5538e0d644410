import { analyseIngredients } from '../../catalogue/analyseIngredients';
import { readBarcode } from '../../catalogue/barcode';
import { longestLabel } from '../../catalogue/labels/readLabel';
import { HttpError } from '../../frame/service';
import { getShape } from '../collections/shape';
import { readRow } from '../contentStore';
import { dataOf, listOf, recordOf } from '../query/given';
import { present } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { linkBarcode } from '../write/linkBarcode';
import type { Actions } from './action';

const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

export const analysisActions: Actions = {
  /**
   * Judges a pasted or photographed ingredient list. Scans are listed only when they are saved with the same request. A
   * text that names no ingredient gets no output, since there is nothing to compute a match from.
   */
  'POST product-scan/paste': ({ store, context, viewer, body }) => {
    const given = recordOf(body);
    const [text, category, consistency, name, brand] = [
      given.ingredients_text,
      given.sub_group,
      given.consistency,
      given.name,
      given.brand,
    ].map(textOrNull);
    if (!text?.trim() || text.length > longestLabel)
      throw new HttpError(
        400,
        `ingredients_text must hold an ingredient list of up to ${longestLabel} characters`,
      );
    const analysis = analyseIngredients(text, category ?? undefined, consistency ?? undefined);
    const {
      ingredients_normalized: names,
      unknown_ingredients: unknown,
      medicine_ingredients: medicines,
    } = analysis;
    const isList = (names?.length ?? 0) > (unknown?.length ?? 0) || !!medicines?.length;
    const output = isList ? { product_DB: { ...analysis, name, brand }, filter_DB: {} } : null;
    const scan = store.insert(
      'product-scans',
      viewer,
      { output, name, brand, log_date: new Date(context.now()).toISOString() },
      given.mode === 'saveScan' && isList ? undefined : null,
    );
    return present(store, getShape('product-scans'), [scan], plainRecords, viewer)[0];
  },

  /** The evaluation of the posted ingredients in all routine steps: a serum may earn a moisturizer's bonus. */
  'POST routine-evaluator-datas/getIngredients': ({ store, viewer, body }) => {
    const ingredients = new Set(
      listOf(dataOf(body)).map((pair) => (Array.isArray(pair) ? String(pair[0]) : '')),
    );
    const rows = store.rows(
      'routine-evaluator-datas',
      sql(
        `WHERE t.data ->> 'ingredient' IN (SELECT value FROM json_each(?)) ORDER BY t.id`,
        JSON.stringify([...ingredients]),
      ),
    );
    return present(store, getShape('routine-evaluator-datas'), rows, plainRecords, viewer);
  },

  'POST eans/addEanProduct': ({ store, viewer, body }) => {
    const { ean: code, product_details: productId } = recordOf(dataOf(body));
    const ean = readBarcode(code);
    const product = store.find('product-filters', productId);
    if (!ean || !product)
      throw new HttpError(400, ean ? 'There is no such product' : 'ean must be a barcode');
    store.transaction(() => linkBarcode(store, ean, { ...readRow(product), id: product.id }, viewer));
    return { ean, product_details: product.id };
  },
};
