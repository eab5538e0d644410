import { priceConverter } from '@/product-knowledge/shopping/prices';
import type { BrandDetails, CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { BarcodeResult } from '@/product-scanning/barcodeQuery';

/** A product on its way into the catalogue; null for what isn't known yet. */
export interface AddedProduct {
  /** On this device or the web, like the photo of the back. */
  photoFront: string | null;
  photoBack: string | null;
  name: string | null;
  brand: string | null;
  /** As the user has typed it, in the currency in which the app shows prices. */
  price: number | null;
  /** What an earlier submission says: it follows the currency until another price is typed. */
  priceInEuro?: number;
  category: string | null;
  consistency: string | null;
  country: string | null;
  /** 14 digits. */
  ean: string | null;
  /** Of the barcode's own record, where the search server has one. */
  db_ean: number | null;
  /** The brand's record, when it was picked from the catalogue. */
  brand_details: BrandDetails['id'] | BrandDetails | null;
  ingredients: string | null;
  /** The product of the catalogue that it turned out to be. */
  productDetails: CatalogueProduct | null;
  /** Of an earlier submission that is sent in once more. */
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

/** The form's pages. A photo of the front is how one of the ways begins, and a barcode the other. */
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

/** The pages whose answer is still to come. */
export function missingPages(product: AddedProduct) {
  const answers = { ...product, price: shownPrice(product) };
  return (Object.keys(fieldOf) as (keyof typeof fieldOf)[]).filter((page) => answers[fieldOf[page]] === null);
}

/** What a scan, a barcode or an earlier submission brings along. */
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
