import { randomId } from '@/platform/random/randomId';

/** Every word with a capital first letter, and "UV" as it is written. */
export function capitalizeFirstLetter(text?: string | null): string | null {
  if (!text) return null;
  const words = text.split(' ').map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
  return words.map((word) => word.replace(/^Uv/, 'UV')).join(' ');
}

export const capitalizeFirstLetterInList = (texts: readonly string[]): (string | null)[] =>
  texts.map(capitalizeFirstLetter);

/** Barcodes are known by 14 digits, shorter ones with zeros in front. */
export const formatEAN = (code: string): string => code.padStart(14, '0');

/** Tells links to equally named things apart. */
export const randomSuffix = (): string => randomId().slice(0, 8);

/** A text as it may stand in an address, with a random end: "crème-riche" as "creme-riche-1f0c9a3b". */
export function makeSlug(text: string): string {
  const plain = text.normalize('NFD').toLowerCase();
  const words = plain.replace(/[^a-z0-9\s-]/g, '').split(/[\s-]+/);
  return [...words.filter(Boolean), randomSuffix()].join('-');
}
