import { HttpError } from '../../frame/service';

/** A value of a query or a body, as it comes from outside. */
export type Given = unknown;

/** More than any query of the app has; it keeps the parts of an answer's filter from growing without end. */
const mostParameters = 2000;
const deepestKey = 16;

/**
 * Reads `filters[name][$in][0]=a&sort=id` as nested records and lists. The records have no prototype, so "__proto__"
 * is a name like any other.
 */
export function readBracketNotation(query: string): Record<string, Given> {
  const root = emptyRecord();
  const parameters = query.split('&').filter(Boolean);
  if (parameters.length > mostParameters) throw new HttpError(400, 'The query has too many parameters');

  for (const parameter of parameters) {
    const equals = parameter.indexOf('=');
    const key = decode(equals < 0 ? parameter : parameter.slice(0, equals));
    const value = equals < 0 ? '' : decode(parameter.slice(equals + 1));
    const path = key.replaceAll(']', '').split('[');
    if (path.length > deepestKey) throw new HttpError(400, 'The query is nested too deeply');

    let record = root;
    for (const name of path.slice(0, -1)) {
      const inner = record[name];
      record = isRecord(inner) ? inner : (record[name] = emptyRecord());
    }
    // `populate[]=a&populate[]=b` is a list as well.
    const last = path.at(-1) || String(Object.keys(record).length);
    record[last] = value;
  }
  for (const [name, value] of Object.entries(root)) root[name] = withLists(value);
  return root;
}

/** A record with the keys 0, 1, 2 … is a list. */
function withLists(value: Given): Given {
  if (!isRecord(value)) return value;
  for (const [name, inner] of Object.entries(value)) value[name] = withLists(inner);
  return Object.keys(value).every((name) => /^\d+$/.test(name)) ? Object.values(value) : value;
}

/** Also true for lists. */
export function isRecord(value: Given): value is Record<string, Given> {
  return typeof value === 'object' && value !== null;
}

/** A list of one element may come as the element alone. */
export function listOf(value: Given): Given[] {
  if (value === undefined || value === null || value === '') return [];
  return Array.isArray(value) ? value : [value];
}

/** Names of fields and relations: as a list or as "a,b". */
export function namesOf(value: Given): string[] {
  return listOf(value).flatMap((one) => textOf(one).split(','));
}

export function textOf(value: Given): string {
  if (isRecord(value)) throw new HttpError(400, 'The query holds a record where a single value belongs');
  return String(value);
}

function emptyRecord(): Record<string, Given> {
  return Object.create(null);
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    throw new HttpError(400, 'The query is not encoded correctly');
  }
}
