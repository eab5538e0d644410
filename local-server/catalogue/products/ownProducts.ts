import { consistencies } from '@/product-knowledge/consistencies';
import { all_sub_groups } from '@/product-knowledge/productCategories';
import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';
import { regionStoreMapper } from '@/product-knowledge/shopping/shops';

import { linkedBarcode, readBarcode } from '../barcode';
import { readProduct } from './completeProduct';
import type { Offer } from './createOffers';

/** A product in an installation's own list. Scores and warnings are derived from its ingredients. */
export interface OwnProduct {
  /** The product's id, which must never change, because users' shelves and routines refer to it. */
  id: number;
  brand: string;
  name: string;
  /** The list of ingredients as printed on the pack. */
  ingredients: string;
  category?: string;
  consistency?: string;
  picture?: string;
  barcodes?: readonly string[];
  /** The price in euros; if there are offers, the lowest of theirs is used instead. */
  price?: number;
  offers?: readonly Offer[];
  /** The day on which the product was added. */
  since?: string;
}

/** The highest id of an own product; higher ones are for second barcodes and users' submissions. */
const highestId = 900_000;
const faultsAtOnce = 20;
const knownWords = [
  `Categories: ${all_sub_groups.join(', ')}.`,
  `Consistencies: ${consistencies.join(', ')}.`,
];

const productFields =
  'id brand name ingredients category consistency picture barcodes price offers since'.split(' ');
const offerFields = 'region store_group price currency amount affiliate_link'.split(' ');

/**
 * Reads an installation's own products. An error refuses the whole list and is named; unknown fields are only reported.
 */
export function readOwnProducts(text: string, tell: (line: string) => void = () => undefined): OwnProduct[] {
  if (text.includes('\uFFFD')) throw new Error("Some letters can't be read: save the file as UTF-8.");
  // Trims the byte order mark (BOM), with which some programs begin a file.
  const products = JSON.parse(text.trim(), readValue) as OwnProduct[];
  if (!Array.isArray(products)) throw new Error('It must be a list of products.');
  const ids = new Set<number>();
  const faults = products.flatMap((product, at) => {
    const isNew = !ids.has(product.id);
    ids.add(product.id);
    const wrong = isNew ? faultsOf(product) : ['this id is given twice'];
    return wrong.map((fault) => `Product ${product.id ?? `number ${at + 1}`}: ${fault}.`);
  });
  if (faults.length > 0) throw new Error([...faults.slice(0, faultsAtOnce), ...knownWords].join('\n'));
  const told = [
    [products, productFields],
    [products.flatMap(({ offers = [] }) => offers), offerFields],
  ] as const;
  for (const [records, known] of told) {
    const unread = [...new Set(records.flatMap(Object.keys))].filter((field) => !known.includes(field));
    if (unread.length > 0)
      tell(`Not read: ${unread.slice(0, faultsAtOnce).join(', ')}. Fields are ${known.join(', ')}.`);
  }
  return products;
}

/** An exported database can have null for missing values. */
function readValue(field: string, value: unknown): unknown {
  if (field === 'price') return readPrice(value);
  return Array.isArray(value) ? value.filter((one) => one !== undefined) : (value ?? undefined);
}

/**
 * Reads a price with a decimal comma, as in spreadsheets. Three digits after it are refused: it could separate
 * thousands.
 */
function readPrice(given: unknown): unknown {
  if (typeof given !== 'string') return given ?? undefined;
  const price = given.trim();
  if (price === '') return undefined;
  return /^\d+(?:[.,]\d{1,2})?$/.test(price) ? Number(price.replace(',', '.')) : given;
}

function faultsOf({ id, brand, name, ingredients, category, consistency, ...rest }: OwnProduct): string[] {
  const { barcodes = [], offers = [], price = 0, picture = '', since = 0 } = rest;
  const sold = Array.isArray(offers) ? offers : [];
  const checks: [isFine: boolean, fault: string][] = [
    [Number.isInteger(id) && id > 0 && id <= highestId, `"id" must be a number from 1 to ${highestId}`],
    [
      [brand, name].every(isName) && isText(ingredients),
      '"brand", "name" and "ingredients" must be texts, and the first two not empty',
    ],
    [isOneOf(category, all_sub_groups), `the category "${category}" is unknown`],
    [isOneOf(consistency, consistencies), `the consistency "${consistency}" is unknown`],
    [!Number.isNaN(new Date(since).getTime()), '"since" must be a date'],
    [isPrice(price), '"price" must be a number such as 12.5'],
    [picture === '' || isAddress(picture), '"picture" must be a web address'],
    [
      Array.isArray(barcodes) && barcodes.every(readBarcode),
      '"barcodes" must be a list of texts of 8 to 14 digits',
    ],
    [sold === offers, '"offers" must be a list'],
    [sold.every(({ region }) => region in regionStoreMapper), 'an offer has an unknown region'],
    [sold.every(({ currency }) => currency in exchangeRates), 'an offer has an unknown currency'],
    [sold.every((offer) => isPrice(offer.price)), 'the "price" of an offer must be a number such as 12.5'],
    [
      sold.every(({ affiliate_link: link }) => !link || isAddress(link)),
      'the "affiliate_link" of an offer must be a web address',
    ],
  ];
  return checks.flatMap(([isFine, fault]) => (isFine ? [] : [fault]));
}

const isPrice = (value: unknown) => Number.isFinite(value) && Number(value) >= 0;
/** Whether a text is a web address, or a path on this server. */
const isAddress = (value: unknown) => typeof value === 'string' && /^(?:https?:\/)?\/\S/i.test(value);
const isText = (value: unknown) => typeof value === 'string';
const isName = (value: unknown) => typeof value === 'string' && value.trim() !== '';
const isOneOf = (value: string | undefined, all: readonly string[]) =>
  value === undefined || all.includes(value);

/** Creates the records of an installation's own products, without invented reviews and brand profiles. */
export function createOwnProducts(products: readonly OwnProduct[], today: number) {
  const brands = new Map<string, { id: number; products: number }>();
  for (const { id, brand } of products) {
    const known = brands.get(brand);
    // A brand's id is that of its oldest product, so it stays the same when products are added.
    brands.set(brand, { id: Math.min(id, known?.id ?? id), products: (known?.products ?? 0) + 1 });
  }
  const records = products.map(({ brand, picture = null, price = null, ...given }) => {
    const { category: sub_group, consistency = null, barcodes = [], offers = [], since = today } = given;
    const facts = {
      ...given,
      brand: { id: brands.get(brand)!.id, name: brand },
      sub_group,
      consistency,
      price,
    };
    const { product, details } = readProduct(facts, offers, () => picture);
    const createdAt = new Date(since).toISOString();
    return { product: { ...product, verified: true, createdAt }, details, barcodes };
  });
  let furtherBarcode = highestId;
  const brandRecords = Array.from(brands, ([brand, facts]) => ({ ...facts, brand }));
  return {
    'product-filters': records.map(({ product }) => ({
      ...product,
      number_of_reviews: 0,
      product_details: product.id,
    })),
    'product-details': records.map(({ details }) => details),
    eans: records.flatMap(({ product, barcodes }) =>
      barcodes.map((code, at) => ({
        // The first barcode has the id of its product, further ones get new ids.
        id: at === 0 ? product.id : (furtherBarcode += 1),
        ...linkedBarcode(readBarcode(code)!, product),
      })),
    ),
    brands: brandRecords.map((brand) => ({ ...brand, cruelty_free: 'unknown' })),
    'featured-search-brands': brandRecords
      .toSorted((one, other) => other.products - one.products)
      .slice(0, 40)
      .map(({ id, brand, products: weight }) => ({ id, brand, weight })),
    'brand-profiles': [],
    'product-reviews': [],
    'compare-products': [],
  };
}
