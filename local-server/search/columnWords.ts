import type { Column } from './column';
import { typosBetween } from './typos';

/** The text without capitals and accents, and with digits of any width the same. */
export function plain(text: string): string {
  return text
    .normalize('NFKD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase();
}

export function wordsOf(text: string): string[] {
  return plain(text).match(/[\p{Letter}\p{Number}]+/gu) ?? [];
}

const oneError = 3;

function keep(values: Map<string, number[]>, words: readonly string[], value: number) {
  for (const word of new Set(words)) {
    const known = values.get(word);
    if (known) known.push(value);
    else values.set(word, [value]);
  }
}

/** The words of one column, found with typing errors. They belong to its values, so rows may come and go. */
export class ColumnWords {
  private readonly valuesWith = new Map<string, number[]>();
  /** Two neighbouring words written as one: "spf50" finds "SPF 50". */
  private readonly valuesWithPair = new Map<string, number[]>();
  private readonly remembered = new Map<string, Uint16Array>();
  private read = 0;

  constructor(private readonly column: Column) {}

  /**
   * The cost of the word for each value: 0 when the value lacks it, else 1, plus 2 for each typing error and 1 when the
   * word only begins one. A blank too many or too few is a typing error, and so is a single letter that only begins a
   * word; `pairs` holds the word joined with its neighbours.
   */
  costs(word: string, unfinished: boolean, pairs: readonly string[] = []): Uint16Array {
    this.readNewValues();
    const key = [unfinished ? `${word}…` : word, ...pairs].join(' ');
    let costs = this.remembered.get(key);
    if (!costs) {
      costs = new Uint16Array(this.read);
      for (const [known, values] of this.valuesWith) {
        const typos = typosBetween(word, known, unfinished);
        if (typos === undefined) continue;
        const isBeginning = known.length > word.length;
        // "vitamin c" means vitamin C before it means a vitamin E concentrate.
        const cost = word.length === 1 && isBeginning ? oneError : 1 + 2 * typos + (isBeginning ? 1 : 0);
        for (const value of values) if (costs[value] === 0 || cost < costs[value]!) costs[value] = cost;
      }
      const otherwiseWritten = [
        this.valuesWithPair.get(word),
        ...pairs.map((pair) => this.valuesWith.get(pair)),
      ];
      for (const value of otherwiseWritten.flatMap((values) => values ?? []))
        if (costs[value] === 0 || oneError < costs[value]!) costs[value] = oneError;
      // A small cache: the next page asks for the same words again, and deleting letters for earlier ones.
      if (this.remembered.size >= 20) this.remembered.clear();
      this.remembered.set(key, costs);
    }
    return costs;
  }

  private readNewValues() {
    const values = this.column.textsFrom(this.read);
    if (this.read === this.column.valueCount) return;
    for (const [value, text] of values) {
      const words = wordsOf(text);
      const pairs = words.slice(1).map((word, at) => words[at]! + word);
      keep(this.valuesWith, words, value);
      keep(this.valuesWithPair, pairs, value);
    }
    this.read = this.column.valueCount;
    this.remembered.clear();
  }
}
