import { checkDigit } from '@/product-knowledge/checkDigit';

/**
 * An invented barcode with 13 digits, left-padded to the 14 that the app uses. It begins with 20, which is reserved for
 * shops, so it never matches a real product.
 */
export function barcodeOf(number: number): string {
  const digits = `20${String(number * 7 + 31).padStart(10, '0')}`;
  return `0${digits}${checkDigit(digits)}`;
}

/** Barcodes are kept with 14 digits, as the app asks for them. */
export function readBarcode(given: unknown): string | undefined {
  const digits = String(given ?? '').trim();
  return /^\d{8,14}$/.test(digits) ? digits.padStart(14, '0') : undefined;
}

/** The record that links a barcode to its product. */
export function linkedBarcode(ean: string, product: Record<string, unknown>) {
  const { id, name, brand, consistency, super_group = null, image_list_link, image_main_link } = product;
  return {
    ean,
    name,
    brand,
    consistency,
    main_group: super_group,
    image_list_link,
    image_main_link,
    product_details: id,
  };
}
