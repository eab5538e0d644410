import type { SqlValue } from '../../frame/database';

/**
 * A piece of SQL with its bound parameters. Against SQL injection, nothing from outside ever stands in the text
 * itself.
 */
export interface Sql {
  text: string;
  values: SqlValue[];
}

export const sql = (text: string, ...values: SqlValue[]): Sql => ({ text, values });

export function join(pieces: readonly Sql[], separator: string): Sql {
  return {
    text: pieces.map((piece) => piece.text).join(separator),
    values: pieces.flatMap((piece) => piece.values),
  };
}
