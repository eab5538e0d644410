/** A list value, as the numbers of its elements in the dictionary. */
class List {
  constructor(readonly elements: readonly number[]) {}
}

const absent = 0;

/**
 * One field of all documents, dictionary-encoded: each distinct value is kept once and rows hold its number. Filters
 * and sort orders are worked out per distinct value, and 50,000 products fit into memory.
 */
export class Column {
  private readonly values: unknown[] = [undefined, null];
  private readonly numbers = new Map<unknown, number>([
    [undefined, absent],
    [null, 1],
  ]);
  private rows = new Uint32Array(256);
  private order: Uint32Array | undefined;

  set(row: number, value: unknown) {
    if (row >= this.rows.length) {
      const longer = new Uint32Array(Math.max(row + 1, this.rows.length * 2));
      longer.set(this.rows);
      this.rows = longer;
    }
    this.rows[row] = Array.isArray(value) ? this.listNumber(value, this.rows[row]!) : this.number(value);
  }

  valueAt(row: number): unknown {
    const value = this.values[this.rows[row] ?? absent];
    return value instanceof List ? value.elements.map((element) => this.values[element]) : value;
  }

  /** For each row of `found`: does its value pass? */
  select(accepts: (value: unknown) => boolean, whole: boolean | undefined, found: Uint8Array) {
    const passes = new Uint8Array(this.values.length);
    // Elements are stored before the lists that hold them, so their results are known by then.
    this.values.forEach((value, number) => {
      if (!(value instanceof List)) passes[number] = accepts(value) ? 1 : 0;
      else if (whole) passes[number] = accepts(value.elements) ? 1 : 0;
      else passes[number] = value.elements.some((element) => passes[element] === 1) ? 1 : 0;
    });
    const { rows } = this;
    for (let row = 0; row < found.length; row += 1) found[row] = passes[rows[row] ?? absent]!;
  }

  get valueCount() {
    return this.values.length;
  }

  /** The texts among the values from number `first` on. */
  *textsFrom(first: number): Iterable<[number: number, text: string]> {
    for (let number = first; number < this.values.length; number += 1) {
      const value = this.values[number];
      if (typeof value === 'string') yield [number, value];
    }
  }

  /** Calls `tell` with the cost of each found row. A list costs as much as its cheapest element; 0 is "not found". */
  lowest(costs: Uint16Array, tell: (row: number, cost: number) => void, rowCount: number) {
    const whole = costs.slice();
    this.values.forEach((value, number) => {
      if (!(value instanceof List)) return;
      let lowest = 0;
      for (const element of value.elements) {
        const cost = costs[element]!;
        if (cost !== 0 && (lowest === 0 || cost < lowest)) lowest = cost;
      }
      whole[number] = lowest;
    });
    const { rows } = this;
    for (let row = 0; row < rowCount; row += 1) {
      const cost = whole[rows[row] ?? absent]!;
      if (cost !== 0) tell(row, cost);
    }
  }

  /** The place of each row's value among all values, from 1; 0 for a row without one. */
  places(): (row: number) => number {
    const order = (this.order ??= this.sortValues());
    return (row) => order[this.rows[row] ?? absent]!;
  }

  private sortValues(): Uint32Array {
    const order = new Uint32Array(this.values.length);
    this.values
      .map((value, number) => [value, number] as const)
      .filter(([value]) => value !== undefined && value !== null && !(value instanceof List))
      .sort(([one], [other]) => compareValues(one, other))
      .forEach(([, number], place) => (order[number] = place + 1));
    return order;
  }

  private number(value: unknown): number {
    const key = typeof value === 'object' && value !== null ? JSON.stringify(value) : value;
    let number = this.numbers.get(key);
    if (number === undefined) {
      number = this.values.push(value) - 1;
      this.numbers.set(key, number);
      this.order = undefined;
    }
    return number;
  }

  private listNumber(list: readonly unknown[], before: number): number {
    const elements = list.map((element) => this.number(element));
    // Most writes only change a counter, so an unchanged list is reused.
    const known = this.values[before];
    if (
      known instanceof List &&
      known.elements.length === elements.length &&
      known.elements.every((element, at) => element === elements[at])
    ) {
      return before;
    }
    this.order = undefined;
    return this.values.push(new List(elements)) - 1;
  }
}

function compareValues(one: unknown, other: unknown): number {
  if (typeof one === 'string' && typeof other === 'string') return collator.compare(one, other);
  if (typeof one === 'string' || typeof other === 'string') return typeof one === 'string' ? 1 : -1;
  return Number(one) - Number(other);
}

const collator = new Intl.Collator('en', { sensitivity: 'base' });
