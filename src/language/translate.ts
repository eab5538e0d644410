import { isTable, type TextTable, type Texts } from '@/ui-texts/textTable';

import type { LanguageCode } from './languages';
import { pluralCategory } from './pluralCategory';

export interface LanguageTexts {
  language: LanguageCode;
  texts: TextTable;
}

export interface TranslateOptions {
  /** Fills `{{count}}`; a number also picks the plural variant. */
  count?: number | string;
  /** Reads a list or a whole subtree instead of one text. */
  returnObjects?: boolean;
  /** Shown when no table holds the key. */
  defaultValue?: string;
  /** Values of the text's `{{placeholders}}`. */
  [placeholder: string]: unknown;
}

/**
 * Finds a member by its dotted path. Some names hold dots themselves ("rating.1.label", whole sentences), so
 * pieces that lead nowhere are joined again, the shortest name first.
 */
function find(node: Texts, pieces: string[]): Texts | undefined {
  if (pieces.length === 0) return node;
  if (!isTable(node)) return undefined;
  for (let length = 1; length <= pieces.length; length++) {
    const name = pieces.slice(0, length).join('.');
    const member = Object.hasOwn(node, name) ? node[name] : undefined;
    const found = member === undefined ? undefined : find(member, pieces.slice(length));
    if (found !== undefined) return found;
  }
  return undefined;
}

/** The keys of a text's plural forms that fit a count, the most fitting first. */
function variants(key: string, language: LanguageCode, count: unknown): string[] {
  if (typeof count !== 'number') return [key];
  const category = pluralCategory(language, count);
  const plurals = category === 'one' || category === 'other' ? [category] : [category, 'other'];
  // Some texts have a form of their own for zero, such as "today" for "in 0 days".
  if (count === 0) plurals.unshift('zero');
  return [...plurals.map((plural) => `${key}_${plural}`), key];
}

function fill(text: string, options: TranslateOptions): string {
  return text.replace(/\{\{(\w+)\}\}/g, (asWritten, name: string) =>
    Object.hasOwn(options, name) ? String(options[name] ?? '') : asWritten,
  );
}

/** The first language that holds the key answers; a later one fills in the members that it lacks. */
function read(languages: LanguageTexts[], key: string, options: TranslateOptions): Texts | undefined {
  for (const [index, { language, texts }] of languages.entries()) {
    for (const variant of variants(key, language, options.count)) {
      const found = find(texts, variant.split('.'));
      if (found === undefined) continue;
      if (typeof found === 'string') return fill(found, options);
      if (found === null) return null;
      if (!options.returnObjects) continue;
      if (Array.isArray(found)) return found.map((text) => fill(text, options));
      return readMembers(languages.slice(index), variant, found, options);
    }
  }
  return undefined;
}

function readMembers(
  languages: LanguageTexts[],
  key: string,
  found: TextTable,
  options: TranslateOptions,
): TextTable {
  const pieces = key.split('.');
  const tables = languages.map(({ texts }) => find(texts, pieces)).filter(isTable);
  // The last table is the complete one and gives the order of the members: some answers are stored by their position.
  const names = new Set([...tables.toReversed(), found].flatMap((table) => Object.keys(table)));
  const whole: TextTable = {};
  for (const name of names) {
    const member = read(languages, `${key}.${name}`, options);
    if (member !== undefined) whole[name] = member;
  }
  return whole;
}

/** The text of a key in the first of the languages that has it, else the default text, else the key itself. */
export function translate(languages: LanguageTexts[], key: string, options: TranslateOptions = {}): Texts {
  if (key === '') return '';
  const found = read(languages, key, options);
  return found === undefined ? (options.defaultValue ?? key) : found;
}
