import { priceConverter } from '@/product-knowledge/shopping/prices';
import type { BrandDetails, CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { BarcodeResult } from '@/product-scanning/barcodeQuery';

/** A product on its way into the catalogue; null for what isn't known yet. */
export interface AddedProduct {
  /** The address of the photo, on this device or on the web. */
  photoFront: string | null;
  photoBack: string | null;
  name: string | null;
  brand: string | null;
  /** The typed price, in the currency in which the app shows prices. */
  price: number | null;
  /** The price in an earlier submission. It is shown in the user's currency until another price is typed. */
  priceInEuro?: number;
  category: string | null;
  consistency: string | null;
  country: string | null;
  /** The barcode, with 14 digits. */
  ean: string | null;
  /** The id of the barcode's record, if the search server has one. */
  db_ean: number | null;
  /** The brand's record, when the brand was picked from the catalogue. */
  brand_details: BrandDetails['id'] | BrandDetails | null;
  ingredients: string | null;
  /** The catalogue's product, when it turns out to be the same. */
  productDetails: CatalogueProduct | null;
  /** The id of an earlier submission that is sent again. */
  id: number | null;
}

export const initialProduct: AddedProduct = {
  photoFront: null,
  photoBack: null,
  name: null,
  brand: null,
  price: null,
  category: null,
  consistency: null,
  country: null,
  ean: null,
  db_ean: null,
  brand_details: null,
  ingredients: null,
  productDetails: null,
  id: null,
};

export type StartOption = 'barcode' | 'photo';

/** The pages of the form, by what the submission began with: a barcode or a photo isn't asked for twice. */
export const routes_full = {
  barcode: [
    'frontImage',
    'backImage',
    'name',
    'brand',
    'ingredients',
    'category',
    'consistency',
    'country',
    'price',
    'summary',
  ],
  photo: [
    'name',
    'brand',
    'backImage',
    'ean',
    'ingredients',
    'category',
    'consistency',
    'country',
    'price',
    'summary',
  ],
} as const satisfies Record<StartOption, readonly string[]>;

export type FormPage = (typeof routes_full)[StartOption][number];

const fieldOf = {
  frontImage: 'photoFront',
  backImage: 'photoBack',
  ean: 'ean',
  name: 'name',
  brand: 'brand',
  ingredients: 'ingredients',
  category: 'category',
  consistency: 'consistency',
  country: 'country',
  price: 'price',
} as const satisfies Record<Exclude<FormPage, 'summary'>, keyof AddedProduct>;

export const shownPrice = ({ price, priceInEuro }: AddedProduct): number | null =>
  price ?? priceConverter(priceInEuro) ?? null;

/** The pages of the form that have no answer yet. */
export function missingPages(product: AddedProduct) {
  const answers = { ...product, price: shownPrice(product) };
  return (Object.keys(fieldOf) as (keyof typeof fieldOf)[]).filter((page) => answers[fieldOf[page]] === null);
}

/** The product with which the form starts: with what a scan, a barcode or an earlier submission tells of it. */
export function readProduct({ itemProduct, ...given }: AddProductParams = {}): AddedProduct {
  const { price, ...product } = itemProduct ?? given;
  const known = Object.entries(product).filter(
    ([field, value]) => field in initialProduct && value != null && value !== '',
  );
  return {
    ...initialProduct,
    ...Object.fromEntries(known),
    ...(price && { priceInEuro: Number(price) }),
  };
}

type GivenProduct = Partial<Omit<AddedProduct, 'price'>> & { price?: number | string | null };

export type AddProductParams = GivenProduct & { itemProduct?: GivenProduct };

/** What a scanned barcode tells of its product; what its record doesn't say stays as the user has it. */
export function productOfBarcode(ean: string, result: BarcodeResult): Partial<AddedProduct> {
  if (result === 'nada') return { ean };
  const { id: db_ean, name, brand, image_main_link, main_group, consistency, product_details } = result;
  return {
    ean,
    db_ean,
    ...(name && { name }),
    ...(brand && { brand }),
    ...(image_main_link && { photoFront: image_main_link }),
    ...(main_group && { category: main_group }),
    ...(consistency && { consistency }),
    ...(product_details && { productDetails: product_details }),
  };
}
