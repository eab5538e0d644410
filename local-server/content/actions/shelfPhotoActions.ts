import { checkDigit } from '@/product-knowledge/checkDigit';
import { readIngredientList, showsIngredients } from '../../catalogue/labels/readIngredientList';
import { HttpError } from '../../frame/service';
import { PhotoError } from '../../photos/openPhoto';
import { findPacks } from '../../shelf-photos/findPacks';
import { labelsOf } from '../../shelf-photos/labelsOf';
import { unknown, type RecognizedPack } from '../../shelf-photos/recognizePacks';
import { readPhoto, readWordsInParts } from '../../text-recognition/readText';
import type { ContentStore } from '../contentStore';
import { dataOf, recordOf } from '../query/given';
import type { Actions } from './action';

export const shelfPhotoActions: Actions = {
  /** Reads the packs on a photo: several fronts on a shelf, one front, or one back with its ingredients. */
  'POST product-bulk-analyses': async ({ store, body, photoAt }) => {
    const { img_url: address } = recordOf(dataOf(body));
    if (typeof address !== 'string' || !/^https?:/.test(address)) {
      throw new HttpError(400, 'img_url must be the address of a photo');
    }
    const photo = await photoAt(address);
    if (!photo) throw new HttpError(400, 'There is no photo at this address');
    try {
      const { text, words } = await readPhoto(photo);
      if (showsIngredients(text)) return { output: [await readBack(store, text)] };
      const labels = labelsOf([...(await readWordsInParts(photo)), ...words]);
      return { output: (await findPacks(labels, packsOf(store))).map(detected) };
    } catch (error) {
      if (error instanceof PhotoError) throw new HttpError(400, error.message);
      throw error;
    }
  },
};

const packsOf = (store: ContentStore) =>
  store
    .values('product-filters', 'name', 'brand')
    .map(({ name, brand }) => ({ name: String(name ?? ''), brand: String(brand ?? '') }));

const detected = (pack: RecognizedPack) => ({
  ...pack,
  barcode: null as string | null,
  ingredient_list: '',
});

async function readBack(store: ContentStore, text: string) {
  const label = text.split('\n').map((line) => ({ text: line, height: 1 }));
  const [pack] = await findPacks([label], packsOf(store));
  const ingredients = readIngredientList(text).map(({ label: name, percent }) =>
    percent ? `${name} ${percent}%` : name,
  );
  return {
    ...detected(pack ?? { name: unknown, brand: unknown, is_skincare_product: true }),
    barcode: findBarcode(text),
    ingredient_list: ingredients.join(', '),
  };
}

function findBarcode(text: string): string | null {
  const isBarcode = (digits: string) => checkDigit(digits.slice(1, -1)) === Number(digits.at(-1));
  const codes = (text.match(/\b(\d{13}|\d{12}|\d{8})\b/g) ?? []).map((digits) => digits.padStart(14, '0'));
  return codes.find(isBarcode) ?? null;
}
