import type { SavedItem } from '@/server-access/endpoints/savedProducts';

/** What can be wrong with a product's data, under the names of its record. */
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

/** The texts of the form; ingredients stand in one text, parted by commas. */
export interface Correction {
  name: string;
  brand: string;
  /** The id of a brand that was picked. */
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
  /** The fields that the user has been at. */
  changes: Partial<Correction>;
}

/** Carries what the user corrected and nothing else: neither emptied fields nor those that are as they were. */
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
