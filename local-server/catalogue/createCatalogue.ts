import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { barcodeOf, linkedBarcode } from './barcode';
import { createBrandProfiles, createBrands } from './createBrands';
import { createVocabularies } from './createVocabularies';
import { createIngredientRecords } from './ingredients/ingredientRecords';
import { createPosts } from './learning/createPosts';
import { createPrograms } from './learning/createPrograms';
import { createQuizzes } from './learning/createQuizzes';
import { type CatalogueEntry, newestDay } from './products/completeProduct';
import { createCareRanges } from './products/createCareRanges';
import { createProducts } from './products/createProducts';
import { createReviews, type ReviewRecord } from './products/createReviews';
import { createOwnProducts, type OwnProduct } from './products/ownProducts';
import { createSpecialProducts } from './products/specialProducts';
import { createStepExplanations } from './routines/stepExplanations';
import { createRoutineTemplates } from './routines/templateSteps';
import { seededRandom } from './seededRandom';
import { createSharedLists } from './sharedLists';

/** The folders that decide what lies in the tables of the catalogue: scores and texts also come from the app's own. */
const sources = [
  '.',
  '../content/collections',
  '../translations',
  '../../src/product-knowledge',
  '../../src/ui-texts',
];

/** A hash of all sources: if it has changed, installations load the new catalogue at their next start. */
export const catalogueVersion = hashSources();

function hashSources(): string {
  const hash = createHash('sha1');
  const files = sources
    .flatMap((folder) => readdirSync(join(__dirname, folder), { recursive: true, withFileTypes: true }))
    .filter((entry) => entry.isFile() && /(?<!\.test)\.(ts|txt|json)$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
  for (const file of files) hash.update(readFileSync(file));
  return hash.digest('base64url');
}

export type CatalogueRecord = { id: number } & Record<string, unknown>;

/** The first regular product's id; those before are for products with oddities. */
const firstRegularId = 21;
/** The first id for care ranges, with a wide gap, so that a new brand doesn't change existing ids. */
const firstCareId = 5001;

/**
 * The initial content of the server, by collection. The dates of posts and quizzes count back from `today`, the day of
 * the first start.
 */
export function createCatalogue(
  today = newestDay,
  own?: readonly OwnProduct[],
): Record<string, CatalogueRecord[]> {
  const products = own ? createOwnProducts(own, today) : inventProducts();
  return {
    ...products,
    ...createIngredientRecords(),
    'routine-templates': createRoutineTemplates(),
    ...createStepExplanations(),
    ...createPosts(today),
    'content-quizzes': createQuizzes(today),
    ...createPrograms(),
    ...createVocabularies(products.brands),
  } as Record<string, CatalogueRecord[]>;
}

function inventProducts() {
  const regular = createProducts(firstRegularId);
  const entries = [
    ...createSpecialProducts(),
    ...regular,
    ...createCareRanges(firstCareId, namesByBrand(regular)),
  ];
  const reviews = addPopularity(entries);
  const products = entries.map(({ product }) => product);
  const byBrand = new Map<number, number>();
  for (const { brand_details: brand } of products) byBrand.set(brand, (byBrand.get(brand) ?? 0) + 1);

  return {
    'product-filters': products.map((product) => ({ ...product, product_details: product.id })),
    'product-details': entries.map(({ details }) => ({ ...details })),
    eans: createBarcodes(entries),
    brands: createBrands(byBrand),
    'brand-profiles': createBrandProfiles(),
    'featured-search-brands': featuredBrands(entries),
    'product-reviews': reviews,
    'compare-products': createSharedLists(entries),
  };
}

function namesByBrand(entries: readonly CatalogueEntry[]): Map<string, Set<string>> {
  const names = new Map<string, Set<string>>();
  for (const { product } of entries) {
    const known = names.get(product.brand!) ?? new Set();
    names.set(product.brand!, known.add(product.name!));
  }
  return names;
}

/** Creates reviews, and derives from them the counts and ratings that searches sort by. */
function addPopularity(entries: readonly CatalogueEntry[]): ReviewRecord[] {
  const reviews: ReviewRecord[] = [];
  for (const { product, fame } of entries) {
    const count = product.ingredients_normalized?.length ? Math.floor(fame ** 6 * 130 + fame * 6 + 0.9) : 0;
    const own = createReviews(product, count, reviews.length + 1, newestDay);
    for (const review of own) reviews.push(review);
    const random = seededRandom(`popularity of ${product.id}`);
    const around = (most: number) => Math.floor(fame * most * (0.6 + random.next() * 0.8));
    Object.assign(product, {
      number_of_reviews: own.length,
      review_score:
        own.length > 0
          ? Math.round((own.reduce((sum, { overall }) => sum + overall, 0) / own.length) * 10) / 10
          : 0,
      number_of_shares: around(420),
      number_of_comparisons: around(160),
      routines_products: around(260),
    });
  }
  return reviews;
}

/** Creates barcodes. Some products have one for each size, and some barcodes have no product yet. */
function createBarcodes(entries: readonly CatalogueEntry[]): CatalogueRecord[] {
  const known = entries.flatMap(({ product }) => {
    const numbers = product.id % 9 === 0 ? [product.id, product.id + 50_000] : [product.id];
    return numbers.map((number) => ({ id: number, ...linkedBarcode(barcodeOf(number), product) }));
  });
  const strangers = ['Oat Milk Hand Wash', 'Rosewater Mist', 'Cedar Shaving Soap', 'Sea Salt Scrub'];
  const { name, brand } = entries.find(({ product }) => product.id === 500)!.product;
  const unlinked = [
    ...strangers.map((stranger) => ({ name: stranger, brand: 'Corner Shop' })),
    // Another size of a known product, which isn't linked to it: that is left to users.
    { name: `${name} 400 ml`, brand },
  ].map((pack, at) => ({
    id: 90_000 + at,
    ean: barcodeOf(90_000 + at),
    ...pack,
    image_list_link: null,
    image_main_link: null,
    main_group: null,
    consistency: null,
  }));
  return [...known, ...unlinked];
}

/** The brands suggested before a search, with more weight for better known ones. */
function featuredBrands(entries: readonly CatalogueEntry[]): CatalogueRecord[] {
  const fame = new Map<string, number>();
  for (const entry of entries) {
    const brand = entry.product.brand!;
    fame.set(brand, (fame.get(brand) ?? 0) + entry.fame);
  }
  return [...fame]
    .sort(([, one], [, other]) => other - one)
    .slice(0, 40)
    .map(([brand, weight], at) => ({ id: at + 1, brand, weight: Math.max(1, Math.round(weight * 3)) }));
}
