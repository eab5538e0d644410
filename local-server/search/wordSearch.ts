import type { Column } from './column';
import { ColumnWords, wordsOf } from './columnWords';

const mostWords = 10;

/** What a missing word, a typing error and a less weighty field cost, so that none outweighs the one before it. */
const missingWord = 100_000;
const typingError = 1000;
const nextField = 10;

export interface WordMatches {
  /** How well each row matches: 0 for not at all, else the smaller the better. */
  relevance: Uint32Array;
  /** By row: how many asked words only begin a word of the document. Decides where sorting leaves rows equal. */
  beginnings: Uint8Array;
}

/** Word search over some columns, weightiest first: a name before a category. */
export class WordSearch {
  private readonly fields: { column: Column; words: ColumnWords }[];
  private readonly synonyms: ReadonlyMap<string, readonly string[]>;

  constructor(columns: readonly Column[], synonyms: Readonly<Record<string, readonly string[]>> = {}) {
    this.fields = columns.map((column) => ({ column, words: new ColumnWords(column) }));
    this.synonyms = new Map(Object.entries(synonyms));
  }

  /** Rows that hold the text as it stands, or with synonyms in place of its terms. */
  find(text: string, rowCount: number): WordMatches | undefined {
    const found = this.findWords(text, rowCount);
    for (const meant of this.otherReadings(text)) {
      const { relevance, beginnings } = this.findWords(meant, rowCount)!;
      for (let row = 0; row < rowCount; row += 1) {
        const known = found!.relevance[row]!;
        if (relevance[row] === 0 || (known > 0 && known <= relevance[row]!)) continue;
        found!.relevance[row] = relevance[row]!;
        found!.beginnings[row] = beginnings[row]!;
      }
    }
    return found;
  }

  /**
   * The text with synonyms in place of its terms. Each reading is a search, so there are only as many as the term with
   * the most synonyms needs.
   */
  private otherReadings(text: string): string[] {
    const asked = wordsOf(text).slice(0, mostWords);
    const choices: (readonly string[])[] = [];
    for (let at = 0; at < asked.length;) {
      const terms = [3, 2, 1].map((length) => asked.slice(at, at + length));
      const term = terms.find((words) => this.synonyms.has(words.join(' '))) ?? [asked[at]!];
      choices.push(this.synonyms.get(term.join(' ')) ?? term);
      at += term.length;
    }
    const count = Math.max(0, ...choices.map(({ length }) => length));
    const readings = Array.from({ length: count }, (_, at) => choices.map((one) => one[at] ?? one[0]!));
    return readings.map((words) => words.join(' ')).filter((reading) => reading !== asked.join(' '));
  }

  /**
   * Rows that hold the first word; those with more of the words in order first, then those with fewer typing
   * errors, then those that hold the words in a weightier field. Undefined when the text holds no word.
   */
  private findWords(text: string, rowCount: number): WordMatches | undefined {
    const asked = wordsOf(text).slice(0, mostWords);
    if (asked.length === 0) return undefined;
    const relevance = new Uint32Array(rowCount);
    const beginnings = new Uint8Array(rowCount);
    // A blank behind the last word means that it is complete.
    const isTyping = !/\s$/.test(text);
    asked.forEach((word, position) => {
      const pairs = [asked.slice(position - 1, position + 1), asked.slice(position, position + 2)]
        .filter(({ length }) => length === 2)
        .map((pair) => pair.join(''));
      const costsOf = (words: ColumnWords) =>
        words.costs(word, isTyping && position === asked.length - 1, pairs);
      const best = this.bestByRow(costsOf, rowCount);
      const stillMissing = (asked.length - position) * missingWord;
      for (let row = 0; row < rowCount; row += 1) {
        const cost = best[row]!;
        const soFar = position === 0 ? stillMissing + 1 : relevance[row]!;
        // A row that lacks an earlier word isn't considered for later ones.
        if (cost === 0 || soFar < stillMissing || soFar >= stillMissing + missingWord) continue;
        relevance[row] = soFar - missingWord + (cost >> 1);
        beginnings[row]! += cost & 1;
      }
    });
    return { relevance, beginnings };
  }

  /** By row, the cheapest place of a word: twice its cost, and 1 more when the word only begins one there. */
  private bestByRow(costsOf: (words: ColumnWords) => Uint16Array, rowCount: number): Uint32Array {
    const best = new Uint32Array(rowCount);
    this.fields.forEach(({ column, words }, field) => {
      const costs = costsOf(words);
      column.lowest(
        costs,
        (row, cost) => {
          const typos = (cost - 1) >> 1;
          const whole = (typos * typingError + field * nextField + 1) * 2 + ((cost - 1) & 1);
          if (best[row] === 0 || whole < best[row]!) best[row] = whole;
        },
        rowCount,
      );
    });
    return best;
  }
}
