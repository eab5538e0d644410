const highest = 999.99;
const longest = 6;

/** A price as the device's language writes it. */
export const priceText = (price: number | null, separator: string): string =>
  price === null ? '' : String(price).replace('.', separator);

export interface TypedPrice {
  /** What stays in the field: figures, with two decimals at most. */
  text: string;
  price: number | null;
}

/** Reads what was typed into a price field; undefined when that has to stay as it was. */
export function readPrice(typed: string, separator: string): TypedPrice | undefined {
  if (typed.length > longest) return undefined;
  const figures = typed.replace(/[^\d.,]/g, '');
  const mark = figures.search(figures.includes(',') ? ',' : /\./);
  const text = mark < 0 ? figures : figures.slice(0, mark + 3);
  const [whole = '', ...decimals] = text.split(/[.,]/);
  if (!whole && !decimals.join('')) return { text, price: null };
  const price = Number(`${whole}.${decimals.join('')}`);
  return price > highest ? { text: priceText(highest, separator), price: highest } : { text, price };
}
