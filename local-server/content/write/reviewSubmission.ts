import { labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';

import { analyseIngredients } from '../../catalogue/analyseIngredients';
import { readBarcode } from '../../catalogue/barcode';
import { ownPicture } from '../../pictures/ownPicture';
import { wordsOf } from '../../search/columnWords';
import { getShape } from '../collections/shape';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { isRecord } from '../query/given';
import { linkBarcode, productOf } from './linkBarcode';

/** Why a submission was refused, in the languages in which the server writes. */
export const refusals = {
  name: {
    en: "This doesn't look like the name of a product.",
    es: 'Esto no parece el nombre de un producto.',
    de: 'Das sieht nicht nach dem Namen eines Produkts aus.',
  },
  ingredients: {
    en: "We couldn't read the ingredient list. Please enter it again.",
    es: 'No hemos podido leer la lista de ingredientes. Vuelve a introducirla.',
    de: 'Wir konnten die Inhaltsstoffe nicht lesen. Bitte gib sie noch einmal ein.',
  },
  medicine: {
    en: 'This is a medicine. Your doctor or pharmacist knows how it suits you; we only list cosmetics.',
    es: 'Esto es un medicamento. Si te conviene, lo sabe tu médico o farmacéutico; aquí solo hay cosméticos.',
    de: 'Das ist ein Medikament. Ob es zu dir passt, weiß man in der Praxis oder Apotheke; hier gibt es nur Kosmetik.',
  },
  burning: {
    en: 'This is strong enough to burn skin, so it belongs in a practice. We only list what is safe to use at home.',
    es: 'Esto es tan fuerte que puede quemar la piel: solo debería usarse en una consulta médica. Aquí solo hay productos para usar en casa.',
    de: 'Das ist so stark, dass es die Haut verätzen kann, und gehört in eine Praxis. Hier gibt es nur, was man zu Hause verwenden kann.',
  },
  barcode: {
    en: 'This barcode belongs to another product.',
    es: 'Este código de barras pertenece a otro producto.',
    de: 'Dieser Barcode gehört zu einem anderen Produkt.',
  },
};

/**
 * Stands in for the people who look at what users send in: a readable submission becomes a product of the catalogue at
 * once. One whose name contains "reject" is refused, so that this can be seen too.
 */
export function reviewSubmission(store: ContentStore, row: Row): Row | undefined {
  const submission = readRow(row);
  if (submission.add_automatically !== true) return undefined;
  const decide = (decision: RecordData) =>
    store.update('submitted-products', row, decision, { publishedAt: row.updatedAt });

  const { category, consistency, ingredients } = submission as Record<string, string | undefined>;
  const analysis = analyseIngredients(ingredients ?? '', category, consistency);
  const fault = faultOf(store, submission, analysis);
  if (fault) {
    const messages = refusals[fault];
    const language = submission.language as keyof typeof messages;
    return decide({ accepted: false, message: messages[language] ?? messages.en });
  }
  const product = writeProduct(store, row.owner, submission, {
    ...analysis,
    ...identityOf(store, submission),
  });
  const ean = readBarcode(submission.ean);
  if (ean) linkBarcode(store, ean, product, row.owner);
  return decide({ accepted: true, message: null, product_id: product.id, product_filter: product.id });
}

function faultOf(
  store: ContentStore,
  { name, ean, product_id }: RecordData,
  analysis: ReturnType<typeof analyseIngredients>,
): keyof typeof refusals | undefined {
  // A name without a single word can neither be seen nor found.
  if (typeof name !== 'string' || wordsOf(name).length === 0 || /reject/i.test(name)) return 'name';
  const doubt = labelDoubt(analysis);
  if (doubt === 'medicine' || doubt === 'burning') return doubt;
  if (analysis.base_score === -1) return 'ingredients';
  const barcode = readBarcode(ean);
  const product = barcode && productOf(store, barcode);
  return product && product !== product_id ? 'barcode' : undefined;
}

function identityOf(store: ContentStore, submission: RecordData): RecordData {
  const { name, brand, price, frontPhotoUrl, frontPhoto, brand_details: given } = submission;
  const file = store.find('files', frontPhoto);
  const image = ownPicture(frontPhotoUrl) ?? (file && readRow(file).url);
  const brandRow = store.find('brands', isRecord(given) ? given.id : given);
  return {
    name,
    brand,
    price_euro: price,
    brand_details: brandRow?.id ?? null,
    image_thumbnail_link: image,
    image_list_link: image,
    image_main_link: image,
    image_hero_link: image,
    from_user: true,
    verified: false,
    duplicate: false,
  };
}

/** A second review of the same submission changes the product that the first one made. */
function writeProduct(
  store: ContentStore,
  viewer: Viewer,
  { product_id }: RecordData,
  data: RecordData,
): RecordData & { id: number } {
  const details = known('product-details', data);
  const fields = { ...known('product-filters', data), brand_details: data.brand_details };
  const before = store.find('product-filters', product_id);
  if (before) {
    store.update('product-details', store.find('product-details', readRow(before).product_details)!, details);
    return { ...fields, id: store.update('product-filters', before, fields).id };
  }
  const { id: product_details } = store.insert('product-details', 0, details);
  return { ...fields, id: store.insert('product-filters', viewer, { ...fields, product_details }).id };
}

function known(collection: string, data: RecordData): RecordData {
  return Object.fromEntries(
    getShape(collection)
      .fields.filter((name) => name in data)
      .map((name) => [name, data[name]]),
  );
}
