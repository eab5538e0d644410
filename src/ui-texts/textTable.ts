/** One language's texts: a tree of named members whose leaves are texts, lists of texts or nothing. */
export interface TextTable {
  [name: string]: Texts;
}

export type Texts = string | string[] | null | TextTable;

export function isTable(value: unknown): value is TextTable {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
