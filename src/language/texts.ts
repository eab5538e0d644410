import { randomId } from '@/platform/random/randomId';

import { i18n } from './i18n';

/** A name of the tables in the middle of a sentence: in small letters, save in German, where nouns keep their capital. */
export const inSentence = (name: string): string =>
  i18n.getState().language === 'de' ? name : name.toLowerCase();

/** Every word with a capital first letter, and "UV" as it is written. */
export function capitalizeFirstLetter(text?: string | null): string | null {
  if (!text) return null;
  const words = text.split(' ').map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
  return words.map((word) => word.replace(/^Uv/, 'UV')).join(' ');
}

/** The first letter capital, the others as in a sentence: for words that were put together. */
export const sentenceCase = (text: string): string =>
  text.charAt(0).toUpperCase() + inSentence(text.slice(1));

export const capitalizeFirstLetterInList = (texts: readonly string[]): (string | null)[] =>
  texts.map(capitalizeFirstLetter);

/** Barcodes are known by 14 digits, shorter ones with zeros in front. */
export const formatEAN = (code: string): string => code.padStart(14, '0');

/** A random end for the addresses of things that may have the same name. */
export const randomSuffix = (): string => randomId().slice(0, 8);

const spelledOut: Readonly<Record<string, string>> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd' };
const germanVowels: Readonly<Record<string, string>> = { ä: 'ae', ö: 'oe', ü: 'ue' };

/** A text as it may stand in an address: "Crème riche" as "creme-riche". */
export function slugOf(text: string, language?: string): string {
  const letters = language === 'de' ? { ...spelledOut, ...germanVowels } : spelledOut;
  const spelled = text.toLowerCase().replace(/[^a-z0-9\s-]/g, (letter) => letters[letter] ?? letter);
  const plain = spelled.normalize('NFD').replace(/[^a-z0-9\s-]/g, '');
  return plain
    .split(/[\s-]+/)
    .filter(Boolean)
    .join('-');
}

/** A slug with a random end, for things of equal names: "creme-riche-1f0c9a3b". */
export const makeSlug = (text: string, language?: string): string =>
  [slugOf(text, language), randomSuffix()].filter(Boolean).join('-');
