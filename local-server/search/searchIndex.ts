import { Column } from './column';
import { type Filter, readFilter, stepsOf } from './filterExpression';
import { firstRows } from './firstRows';
import { SearchError, invalidFilter } from './searchError';
import { type WordMatches, WordSearch } from './wordSearch';

export type SearchDocument = Readonly<Record<string, unknown>> & { readonly id: number };

export interface IndexSettings {
  /** The texts that words are looked for in, weightiest first. */
  searchable: readonly string[];
  filterable: readonly string[];
  sortable: readonly string[];
  /** Synonyms of up to three words, in lower case without accents: the catalogue names its kinds only in English. */
  synonyms?: Readonly<Record<string, readonly string[]>>;
  /** The query is the exact value of this field, not words: a barcode with one wrong digit is another product. */
  exactly?: string;
  /** Adds referenced data to a document before it is returned. */
  complete?(document: Record<string, unknown>): Record<string, unknown>;
}

export interface SearchQuery {
  text: string;
  filter?: unknown;
  sort: readonly string[];
  offset: number;
  limit: number;
  /** The fields of each hit; all when absent. */
  fields?: readonly string[];
}

export interface SearchResult {
  hits: Record<string, unknown>[];
  total: number;
}

/**
 * How often one search can go through all documents, many times what the app needs. Each time takes a tenth of a
 * millisecond in a catalogue of some thousand products.
 */
const mostSteps = 300;

/** The documents of one index, held in columns. */
export class SearchIndex {
  private readonly columns = new Map<string, Column>();
  private readonly rowOfId = new Map<number, number>();
  /** Rows of removed documents, for the next new ones. */
  private readonly free = new Set<number>();
  private words!: WordSearch;
  private rowCount = 0;

  constructor(private settings: IndexSettings) {
    this.declare(settings);
  }

  /** Replaces the settings: which fields are searched, filtered and sorted by. */
  declare(settings: IndexSettings) {
    this.settings = { ...this.settings, ...settings };
    this.words = new WordSearch(
      settings.searchable.map((field) => this.column(field)),
      settings.synonyms,
    );
  }

  get size() {
    return this.rowOfId.size;
  }

  /** A document replaces the one with its id. */
  put(documents: Iterable<SearchDocument>) {
    for (const document of documents) {
      const row = this.rowOfId.get(document.id) ?? this.newRow();
      this.rowOfId.set(document.id, row);
      for (const [field, column] of this.columns) if (!(field in document)) column.set(row, undefined);
      for (const [field, value] of Object.entries(document)) this.column(field).set(row, value);
    }
  }

  remove(id: number) {
    const row = this.rowOfId.get(id);
    if (row === undefined) return;
    this.rowOfId.delete(id);
    this.free.add(row);
  }

  private newRow(): number {
    for (const row of this.free) {
      this.free.delete(row);
      return row;
    }
    this.rowCount += 1;
    return this.rowCount - 1;
  }

  document(id: number): Record<string, unknown> | undefined {
    const row = this.rowOfId.get(id);
    return row === undefined ? undefined : this.documentAt(row);
  }

  search({ text, filter, sort, offset, limit, fields }: SearchQuery): SearchResult {
    const wanted = readFilter(filter);
    if (wanted && stepsOf(wanted) > mostSteps) throw invalidFilter('The filter has too many conditions.');
    const found = this.rowsWhere(wanted);
    const compareBySort = this.sorting(sort);
    const matches = this.settings.exactly
      ? this.keepExact(this.settings.exactly, text.trim(), found)
      : this.words.find(text, this.rowCount);

    const rows: number[] = [];
    for (let row = 0; row < this.rowCount; row += 1) {
      if (found[row] === 1 && !this.free.has(row) && (!matches || matches.relevance[row]! > 0))
        rows.push(row);
    }
    const hits = firstRows(rows, offset + limit, (one, other) =>
      compareMatches(matches, compareBySort, one, other),
    );
    const chosen = fields && new Set(fields);
    return { hits: hits.slice(offset).map((row) => this.documentAt(row, chosen)), total: rows.length };
  }

  private keepExact(field: string, wanted: string, found: Uint8Array): undefined {
    if (wanted === '') return;
    const same = new Uint8Array(this.rowCount);
    this.column(field).select((value) => value === wanted, false, same);
    for (let row = 0; row < found.length; row += 1) found[row]! &= same[row]!;
  }

  private rowsWhere(filter: Filter | undefined): Uint8Array {
    const found = new Uint8Array(this.rowCount);
    if (!filter) return found.fill(1);
    if ('not' in filter) return this.rowsWhere(filter.not).map((passes) => 1 - passes);
    if ('all' in filter) {
      found.fill(1);
      for (const part of filter.all) {
        const passes = this.rowsWhere(part);
        for (let row = 0; row < found.length; row += 1) found[row]! &= passes[row]!;
      }
      return found;
    }
    if ('any' in filter) {
      for (const part of filter.any) {
        const passes = this.rowsWhere(part);
        for (let row = 0; row < found.length; row += 1) found[row]! |= passes[row]!;
      }
      return found;
    }
    const { attribute, accepts, whole } = filter;
    if (!this.settings.filterable.includes(attribute)) {
      throw invalidFilter(
        `Attribute \`${attribute}\` is not filterable. Available filterable attributes are: ${listed(this.settings.filterable)}.`,
      );
    }
    this.column(attribute).select(accepts, whole, found);
    return found;
  }

  private sorting(sort: readonly string[]): (one: number, other: number) => number {
    // Sort fields that are given twice are dropped: they decide nothing more.
    const keys = [...new Set(sort)].map((entry) => {
      const [, field, direction] = /^(.+):(asc|desc)$/.exec(entry) ?? [];
      if (!field) {
        throw invalidSort(
          `Invalid syntax for the sort parameter: expected expression ending by \`:asc\` or \`:desc\`, found \`${entry}\`.`,
        );
      }
      if (!this.settings.sortable.includes(field)) {
        throw invalidSort(
          `Attribute \`${field}\` is not sortable. Available sortable attributes are: ${listed(this.settings.sortable)}.`,
        );
      }
      return { place: this.column(field).places(), sign: direction === 'asc' ? 1 : -1 };
    });
    return (one, other) => {
      for (const { place, sign } of keys) {
        const first = place(one);
        const second = place(other);
        if (first === second) continue;
        // Documents without a value come last in either direction.
        if (first === 0 || second === 0) return first === 0 ? 1 : -1;
        return sign * (first - second);
      }
      return 0;
    };
  }

  private column(field: string): Column {
    let column = this.columns.get(field);
    if (!column) {
      column = new Column();
      this.columns.set(field, column);
    }
    return column;
  }

  private documentAt(row: number, fields?: ReadonlySet<string>): Record<string, unknown> {
    const document: Record<string, unknown> = {};
    for (const [field, column] of this.columns) {
      if (fields && !fields.has(field)) continue;
      const value = column.valueAt(row);
      if (value !== undefined) document[field] = value;
    }
    return this.settings.complete ? this.settings.complete(document) : document;
  }
}

function compareMatches(
  matches: WordMatches | undefined,
  compareBySort: (one: number, other: number) => number,
  one: number,
  other: number,
): number {
  const byRelevance = matches ? matches.relevance[one]! - matches.relevance[other]! : 0;
  return (
    byRelevance ||
    compareBySort(one, other) ||
    (matches ? matches.beginnings[one]! - matches.beginnings[other]! : 0) ||
    one - other
  );
}

const invalidSort = (message: string) => new SearchError(400, 'invalid_search_sort', message);

const listed = (names: readonly string[]) => names.map((name) => `\`${name}\``).join(', ');
