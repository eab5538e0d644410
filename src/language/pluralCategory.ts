import type { LanguageCode } from './languages';

type Category = 'one' | 'few' | 'many' | 'other';

const exactlyOne = (n: number): Category => (n === 1 ? 'one' : 'other');
const belowTwo = (n: number): Category => (n >= 0 && n < 2 ? 'one' : 'other');
const always = (): Category => 'other';

const endsInTwoToFour = (n: number) => n % 10 >= 2 && n % 10 <= 4 && (n % 100 < 12 || n % 100 > 14);

function polish(n: number): Category {
  if (!Number.isInteger(n)) return 'other';
  if (n === 1) return 'one';
  return endsInTwoToFour(n) ? 'few' : 'many';
}

function eastSlavic(n: number): Category {
  if (!Number.isInteger(n)) return 'other';
  if (n % 10 === 1 && n % 100 !== 11) return 'one';
  return endsInTwoToFour(n) ? 'few' : 'many';
}

const rules: Record<LanguageCode, (n: number) => Category> = {
  en: exactlyOne,
  es: exactlyOne,
  de: exactlyOne,
  pl: polish,
  id: always,
  fr: belowTwo,
  pt: exactlyOne,
  it: exactlyOne,
  nl: exactlyOne,
  ru: eastSlavic,
  uk: eastSlavic,
  tr: exactlyOne,
  ko: always,
  ja: always,
};

/** The phones' JavaScript engine has no `Intl.PluralRules`, and fourteen languages need only five rules. */
export function pluralCategory(language: LanguageCode, count: number): Category {
  return rules[language](Math.abs(count));
}
