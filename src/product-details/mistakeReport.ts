import type { SavedItem } from '@/server-access/endpoints/savedProducts';

/** The fields of a product that users can report as wrong. */
export const correctableFields = [
  'name',
  'name_es',
  'name_pl',
  'name_de',
  'name_fr',
  'name_pt',
  'name_it',
  'brand',
  'ingredients_normalized',
  'sub_group',
  'consistency',
] as const;

export type DetailsToCorrect = Pick<
  SavedItem,
  'brand' | 'ingredients_normalized' | 'sub_group' | 'consistency'
> &
  Partial<Record<(typeof correctableFields)[number] & `name${string}`, string | null>>;

/** The fields of the report form; ingredients are one text, separated by commas. */
export interface Correction {
  name: string;
  brand: string;
  /** The id of the chosen brand, if the user has picked another one. */
  brand_details: number | null;
  sub_group: string;
  consistency: string;
  ingredients_normalized: string;
  /** The address of a picture that shows the product. */
  image_url: string | null;
}

export function readDetails(details: DetailsToCorrect, language: string): Correction {
  const localName = details[`name_${language}` as keyof DetailsToCorrect] as string | null | undefined;
  return {
    name: localName || details.name || '',
    brand: details.brand ?? '',
    brand_details: null,
    sub_group: details.sub_group ?? '',
    consistency: details.consistency ?? '',
    ingredients_normalized: details.ingredients_normalized?.join(', ') ?? '',
    image_url: null,
  };
}

interface Mistake {
  product_id: number;
  user_id: number | null;
  language: string;
  details: DetailsToCorrect;
  /** The fields that the user has edited. */
  changes: Partial<Correction>;
}

/** A report with the corrected fields only, without those that were emptied or are unchanged. */
export function mistakeReport({ product_id, user_id, language, details, changes }: Mistake) {
  const { image_url = null, ...fields } = changes;
  const before = readDetails(details, language);
  const corrected = Object.entries(fields).filter(
    ([field, value]) => value && value !== before[field as keyof Correction],
  );
  return {
    publishedAt: null,
    language,
    product: product_id,
    product_id,
    user: user_id,
    user_id,
    name: false,
    brand: false,
    sub_group: 'sub_group' in changes,
    image: Boolean(image_url),
    ingredients_normalized: false,
    consistency: false,
    originalData: details,
    correction: Object.fromEntries(corrected),
    other: { image_url },
  };
}
