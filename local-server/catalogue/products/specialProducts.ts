/*
 * Builds a fixed set of catalogue entries by hand, each with its own irregularity. A draft holds
 * the facts, completeProduct turns it into a full entry, and oddities that are set afterwards
 * overwrite the finished product or its details. That order matters, since a value set on the
 * entry is the last word.
 */
import { brandTable } from '../brandTable';
import { type CatalogueEntry, completeProduct, type ProductDraft } from './completeProduct';

/**
 * The exclamation mark only silences the compiler: a name that doesn't match brandTable to the
 * letter, accents included, gives undefined.
 */
const brand = (name: string) => brandTable.find((entry) => entry.name === name)!;

const noDescription = { mini_description_en: null, mini_description_es: null, mini_description_de: null };

/**
 * All drafts refer to the same noDescription object, so it has to stay unchanged.
 */
const draft = (id: number, facts: Omit<ProductDraft, 'id' | 'descriptions'>): ProductDraft => ({
  id,
  descriptions: noDescription,
  ...facts,
});

const old = [
  'Water',
  'Paraffinum Liquidum',
  'Stearic Acid',
  'Cyclotetrasiloxane',
  'Hydroquinone',
  'Isobutylparaben',
  'Fragrance',
  'Butylphenyl Methylpropional',
];

/** Products with gaps and oddities, as in every real catalogue, to test screens with. */
export function createSpecialProducts(): CatalogueEntry[] {
  // Spread first in every draft, so that the keys after it win. Product 4 replaces all but the
  // price.
  const everyday = { sub_group: 'day cream', consistency: 'cream', size: '50 ml', price: 9.95 };

  // Products without a category, stored as an empty text and as null.
  const unsorted = completeProduct(
    draft(1, {
      ...everyday,
      brand: brand('Rivoire'),
      name: 'Souvenir Hand & Face Treat',
      sub_group: '',
      ingredients: ['Water', 'Glycerin', 'Cetyl Alcohol'],
    }),
  );
  // The explicit undefined is needed: without that key, the spread would make this a day cream.
  const unknownKind = completeProduct(
    draft(2, {
      ...everyday,
      brand: brand('Brzezina'),
      name: 'Meadow Something',
      sub_group: undefined,
      ingredients: ['Water', 'Glycerin', 'Allantoin'],
    }),
  );
  const banned = completeProduct(
    draft(3, {
      ...everyday,
      brand: brand('Carpatina'),
      name: 'Whitening Cream 1998 Recipe',
      ingredients: old,
    }),
  );
  const plain = completeProduct(
    draft(4, {
      ...everyday,
      brand: brand('Lindenhof Apotheke'),
      name: 'Nothing But Squalane',
      sub_group: 'face oil',
      consistency: 'oil',
      size: '30 ml',
      ingredients: ['Squalane'],
    }),
  );
  const unexplained = completeProduct(
    draft(5, {
      ...everyday,
      brand: brand('Birchline'),
      name: 'Daily Moisturizer Classic',
      ingredients: ['Water', 'Glycerin', 'Dimethicone', 'Cetyl Alcohol', 'Phenoxyethanol'],
    }),
  );
  // Set on the finished entry, after completeProduct has filled in the details.
  unexplained.details.personal_score = null;

  const fromUser = completeProduct(
    draft(6, {
      ...everyday,
      brand: brand('Ziołoleka'),
      name: 'Krem nagietkowy',
      ingredients: ['Water', 'Calendula Officinalis Flower Extract', 'Glycerin', 'Cetearyl Alcohol'],
    }),
  );
  Object.assign(fromUser.product, { from_user: true, verified: false });

  const withoutLabel = completeProduct(
    draft(7, {
      ...everyday,
      brand: brand('Solvé Noir'),
      name: 'Secret Recipe Night Cream',
      sub_group: 'night cream',
      ingredients: [],
    }),
  );
  const soldNowhere = completeProduct(
    draft(8, {
      ...everyday,
      brand: brand('Neemara'),
      name: 'Discontinued Neem Wash',
      sub_group: 'face wash',
      consistency: 'wash',
      ingredients: ['Water', 'Coco-glucoside', 'Glycerin', 'Salix Alba Bark Extract'],
    }),
  );
  // Prices become null but lists become empty, so screens meet both forms of "nothing". The link
  // is in `details`, not in `product`, and needs its own line.
  Object.assign(soldNowhere.product, {
    price_euro: null,
    price_euro_affiliates: null,
    affiliates: [],
    stores: [],
    regions: [],
  });
  soldNowhere.details.buy_now_link = null;

  // A duplicate: the same cream under two spellings.
  const twin = completeProduct(
    draft(9, {
      ...everyday,
      brand: brand('Birchline'),
      name: 'Daily Moisturizer classic',
      ingredients: ['Water', 'Glycerin', 'Dimethicone', 'Cetyl Alcohol', 'Phenoxyethanol'],
    }),
  );
  // Only this entry carries the mark; product 5, with the same brand and ingredients, doesn't.
  twin.product.duplicate = true;

  // Pure oils that are sold as serums.
  const pureOils = ['Tundrae', 'Plainsong Skin', 'Kestrel Lab'].map((maker, at) =>
    completeProduct(
      draft(10 + at, {
        ...everyday,
        brand: brand(maker),
        name: 'Squalane Serum, 100% Plant-Based',
        sub_group: 'serum',
        consistency: 'oil',
        size: '30 ml',
        ingredients: ['Squalane', 'Linoleic Acid'],
      }),
    ),
  );

  // The ids run from 1 to 12, as the three oils take 10 + 0, 10 + 1 and 10 + 2.
  return [
    unsorted,
    unknownKind,
    banned,
    plain,
    unexplained,
    fromUser,
    withoutLabel,
    soldNowhere,
    twin,
    ...pureOils,
  ];
}
