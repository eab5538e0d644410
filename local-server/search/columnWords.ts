import type { Column } from './column';
import { typosBetween } from './typos';

export function wordsOf(text: string): string[] {
  return (
    text
      .normalize('NFD')
      .replace(/\p{Mark}/gu, '')
      .toLowerCase()
      .match(/[\p{Letter}\p{Number}]+/gu) ?? []
  );
}

/** The words of one column, found with typing errors. They belong to its values, so rows may come and go. */
export class ColumnWords {
  private readonly valuesWith = new Map<string, number[]>();
  private readonly remembered = new Map<string, Uint16Array>();
  private read = 0;

  constructor(private readonly column: Column) {}

  /** By value: 0 when it lacks the word, else 1 and more: 2 for each typing error, 1 when the word only begins one. */
  costs(word: string, unfinished: boolean): Uint16Array {
    this.readNewValues();
    const key = unfinished ? `${word}…` : word;
    let costs = this.remembered.get(key);
    if (!costs) {
      costs = new Uint16Array(this.read);
      for (const [known, values] of this.valuesWith) {
        const typos = typosBetween(word, known, unfinished);
        if (typos === undefined) continue;
        const cost = 1 + 2 * typos + (known.length > word.length ? 1 : 0);
        for (const value of values) if (costs[value] === 0 || cost < costs[value]!) costs[value] = cost;
      }
      // What was typed last is asked again for the next page, and the letters before it when some are deleted.
      if (this.remembered.size >= 20) this.remembered.clear();
      this.remembered.set(key, costs);
    }
    return costs;
  }

  private readNewValues() {
    const values = this.column.textsFrom(this.read);
    if (this.read === this.column.valueCount) return;
    for (const [value, text] of values) {
      for (const word of new Set(wordsOf(text))) {
        const known = this.valuesWith.get(word);
        if (known) known.push(value);
        else this.valuesWith.set(word, [value]);
      }
    }
    this.read = this.column.valueCount;
    this.remembered.clear();
  }
}
