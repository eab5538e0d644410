import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';

const highest = 999.99;
const longest = 6;

/** How many more digits prices have than in euro: a cream for 10 € costs some 4000 forint. */
const moreFigures = (currency: string) => Math.round(Math.log10(exchangeRates[currency] ?? 1));

/** A price as the device's language writes it. */
export const priceText = (price: number | null, separator: string): string =>
  price === null ? '' : String(price).replace('.', separator);

export interface TypedPrice {
  /** The text that the field shows: digits, with two decimals at most. */
  text: string;
  price: number | null;
}

/** Reads what was typed into a price field; undefined when that has to stay as it was. */
export function readPrice(typed: string, separator: string, currency: string): TypedPrice | undefined {
  const more = moreFigures(currency);
  if (typed.length > longest + more) return undefined;
  const figures = typed.replace(/[^\d.,]/g, '');
  const hasBothMarks = figures.includes('.') && figures.includes(',');
  // In currencies with high prices, "3.990" means thousands.
  const isWhole = more > 0 && !hasBothMarks && /[.,]\d{3}$/.test(figures);
  const place = isWhole ? -1 : Math.max(figures.lastIndexOf('.'), figures.lastIndexOf(','));
  const whole = (place < 0 ? figures : figures.slice(0, place)).replace(/[.,]/g, '');
  const [mark = '', ...decimals] = place < 0 ? '' : figures.slice(place, place + 3);
  const text = [whole, mark, ...decimals].join('');
  if (!whole && decimals.length === 0) return { text, price: null };
  const price = Number(`${whole}.${decimals.join('')}`);
  const limit = Number(`${highest}e${more}`);
  return price > limit ? { text: priceText(limit, separator), price: limit } : { text, price };
}
