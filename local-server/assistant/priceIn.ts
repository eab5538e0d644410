import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';
import type { PriceBounds } from '@/product-search/filters/priceRange';

import { asksFor, hesitation } from './reply';
import type { AssistantLanguage } from './understanding/questionLanguage';

/** A limit in the currency that the question names. */
export interface Price extends PriceBounds {
  currency: string;
}

const currencies: Readonly<Record<string, string>> = {
  EUR: 'euros?|eur',
  USD: 'dollars?|dolar(?:es)?|usd|bucks',
  GBP: 'pounds?|libras|pfund|gbp|quid',
  CHF: 'franken|francos|francs|chf',
  MXN: 'pesos|mxn',
};
const unit = `(?:${Object.values(currencies).join('|')})`;

/** "19.99 euros" is " 19 99 euros ". */
const amount = (bound: keyof PriceBounds) => `(?<${bound}>\\d+)(?: \\d\\d)? ${unit}`;

const atMost =
  `under|below|less than|cheaper than|no more than|not more than|not over|up to|max|maximum|at most|within|budget(?: of| is)?|
  menos de|por debajo de|hasta|maximo|como mucho|no pasen? de|no mas de|presupuesto de|
  unter|bis(?: zu)?|hochstens|maximal|weniger als|nicht mehr als|nicht uber|budget von`.replace(
    /\s*\n\s*/g,
    '',
  );
/** Not without a currency: "tengo 15" may tell an age. */
const purse = 'i have|tengo|ich habe';
const afterIt = 'max|maximum|at most|or less|maximo|como mucho|o menos|maximal|hochstens|oder weniger';
const atLeast =
  'over|above|more than|at least|from|mas de|desde|a partir de|al menos|uber|mehr als|mindestens|ab';

/** Patterns for a price limit, the most telling first. */
const limits = [
  `(?<lower>\\d+)(?: ${unit})? (?:and|to|y|a|und|bis) ${amount('upper')}`,
  `(?:${atMost}|${purse}) ${amount('upper')}`,
  `${amount('upper')} (?:${afterIt})`,
  `(?:${atLeast}) ${amount('lower')}`,
  // "10–20 €"
  `(?<lower>\\d+) (?<upper>\\d+) ${unit}`,
].map((pattern) => new RegExp(` ${pattern}(?= )`, 'g'));

/** The price limit that a text names, such as "under 20 euros"; the last one, as a conversation may change it. */
export function priceIn(text: string): Price | undefined {
  for (const limit of limits) {
    const found = [...text.matchAll(limit)].at(-1);
    if (!found) continue;
    const { lower, upper } = found.groups!;
    const [currency = 'EUR'] =
      Object.entries(currencies).find(([, names]) => new RegExp(` (?:${names}) `).test(`${found[0]} `)) ?? [];
    return { currency, ...(lower && { lower: Number(lower) }), ...(upper && { upper: Number(upper) }) };
  }
  return undefined;
}

export const withoutPrice = (text: string) => limits.reduce((rest, limit) => rest.replace(limit, ' '), text);

/** "Under 30", or "make it 25", which may also mean a sun protection factor. */
const bareLimit = new RegExp(
  `^${hesitation}(?: (?:something|one|algo|un[ao]|por|de|was|etwas|eine?s?|fur))* (?:(?<limit>${atMost})|make (?:it|that)|que sean|mach|sagen wir) (?<amount>\\d+)(?: (?:please|max|por favor|bitte))? $`,
);

export const cheap = `cheap*, affordable, inexpensive, less expensive, not so expensive, not that expensive, too expensive,
  barat*, economic*, asequible*, no tan caro, no tan cara, muy caro, muy cara, demasiado caro, demasiado cara,
  gunstig*, billig*, preiswert*, nicht so teuer*, weniger teuer*, zu teuer*`;

/** What makes a number after "under" an age: "for kids under 12", "for women under 30", "I'm under 15" */
const ages = `kid*, child*, boy*, girl*, son, daughter, teen*, women, men, people, adults, year*, age*,
  niny*, hij*, menor*, mujeres, hombres, personas, gente, adultos, anyo*, edad,
  kind*, jung*, madchen, sohn, tochter, frauen, manner, leute, menschen, erwachsene, jahr*, alter*,
  i m, im, i am, he s, she s, he is, she is, soy, tengo, tiene, ich bin`;

/** "Serum under 15", but neither "pH below 6" nor "SPF up to 50" */
const limitAtEnd = new RegExp(
  `(?<! (?:ph|spf|lsf|fps)(?: (?:value|wert|of|de|von))?) (?:${atMost}) \\d+(?= (?:[.,] |$))`,
  'g',
);

/** Completes "serum under 15" by the user's currency. */
export const withCurrency = (wish: string, usual: string): string =>
  currencies[usual] && !asksFor({ text: wish }, ages)
    ? wish.replace(limitAtEnd, (limit) => `${limit} ${usual.toLowerCase()}`)
    : wish;

/**
 * A limit that goes on from `earlier`: without a currency, it is in the one named there or else in the user's. "Cheaper"
 * means two thirds of the limit before.
 */
export function withLimit(text: string, earlier: string, usual: string): string {
  const { limit, amount: most } = bareLimit.exec(text)?.groups ?? {};
  const known = priceIn(earlier);
  const currency = known?.currency ?? usual;
  const atMost = (upper: number | string) => ` max ${upper} ${currency.toLowerCase()} `;
  if (known?.upper && asksFor({ text }, cheap) && !priceIn(text)) {
    return `${text}${atMost(Math.round((known.upper * 2) / 3)).trimStart()}`;
  }
  return most && (limit ?? known) && currencies[currency] ? atMost(most) : text;
}

const amounts = new RegExp(`\\b(?:\\d+ (?:(?:and|to|y|a|und|bis) )?)+(?=${unit}(?: |$))`, 'g');

/** Leaves out amounts of money, so that the 12 in "a cleanser for 12 euros" isn't read as a child's age. */
export const withoutAmounts = (text: string) => text.replace(amounts, '');

export function inCurrency({ currency, lower, upper }: Price, wanted: string): PriceBounds {
  const rate = exchangeRates[wanted]! / exchangeRates[currency]!;
  const convert = (bound: number) => Math.round(bound * rate * 100) / 100;
  return {
    ...(lower !== undefined && { lower: convert(lower) }),
    ...(upper !== undefined && { upper: convert(upper) }),
  };
}

const [from, upTo]: readonly Readonly<Record<AssistantLanguage, string>>[] = [
  { en: 'from', es: 'desde', de: 'ab' },
  { en: 'up to', es: 'hasta', de: 'bis' },
];

/** "up to €20", "€10 – €20" */
export function priceText({ currency, lower, upper }: Price, language: AssistantLanguage): string {
  const format = new Intl.NumberFormat(language, { style: 'currency', currency, maximumFractionDigits: 0 });
  if (lower !== undefined && upper !== undefined) return format.formatRange(lower, upper);
  return upper === undefined
    ? `${from![language]} ${format.format(lower!)}`
    : `${upTo![language]} ${format.format(upper)}`;
}
