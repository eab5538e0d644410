/** The name of a field, dotted where it lies deeper, or a function of the entry. */
export type ReadValue<Entry> = string | ((entry: Entry) => unknown);

/** The lowest number, the highest, or whatever sorts first. */
export type BestOrder = 'asc' | 'desc' | ((one: unknown, other: unknown) => number);

export function readValue<Entry>(entry: Entry, comparing: ReadValue<Entry>): unknown {
  if (typeof comparing === 'function') return comparing(entry);
  return comparing
    .split('.')
    .reduce<unknown>((value, step) => (value as Record<string, unknown> | null | undefined)?.[step], entry);
}

/** Null, false and an empty text count as 0; what gives no number neither wins nor loses. */
const difference = (one: unknown, other: unknown) => Number(one) - Number(other) || 0;

const orders = {
  asc: difference,
  desc: (one: unknown, other: unknown) => difference(other, one),
};

/** The columns that hold the best value: none where all are equally good. A missing value competes with nobody. */
export function findBestColumns(values: readonly unknown[], order: BestOrder): ReadonlySet<number> {
  const [best] = [...values].sort(typeof order === 'function' ? order : orders[order]);
  const columns = values.flatMap((value, column) => (value !== undefined && value === best ? column : []));
  return new Set(columns.length < values.length ? columns : []);
}
