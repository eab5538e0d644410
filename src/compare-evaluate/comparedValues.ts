/** How a cell's value is read from its entry: by a field's name, with dots for nested fields, or by a function. */
export type ReadValue<Entry> = string | ((entry: Entry) => unknown);

/** Which value of a row is the best: the lowest, the highest, or the first by a compare function. */
export type BestOrder = 'asc' | 'desc' | ((one: unknown, other: unknown) => number);

export function readValue<Entry>(entry: Entry, comparing: ReadValue<Entry>): unknown {
  if (typeof comparing === 'function') return comparing(entry);
  return comparing
    .split('.')
    .reduce<unknown>((value, step) => (value as Record<string, unknown> | null | undefined)?.[step], entry);
}

/** Compares values as numbers. Null, false and an empty text count as 0; a text that is no number equals all others. */
const difference = (one: unknown, other: unknown) => Number(one) - Number(other) || 0;

const orders = {
  asc: difference,
  desc: (one: unknown, other: unknown) => difference(other, one),
};

/** The columns with the best value of a row; none when all are equally good. A missing value is never the best. */
export function findBestColumns(values: readonly unknown[], order: BestOrder): ReadonlySet<number> {
  const [best] = [...values].sort(typeof order === 'function' ? order : orders[order]);
  const columns = values.flatMap((value, column) => (value !== undefined && value === best ? column : []));
  return new Set(columns.length < values.length ? columns : []);
}
