import { checkDigit } from '@/product-knowledge/checkDigit';

/**
 * The 13 digits of a pack, left-padded to the 14 that the app asks with. They begin with 20, which shops use for
 * codes of their own: no real product at a user's home turns out to be one of ours.
 */
export function barcodeOf(number: number): string {
  const digits = `20${String(number * 7 + 31).padStart(10, '0')}`;
  return `0${digits}${checkDigit(digits)}`;
}
