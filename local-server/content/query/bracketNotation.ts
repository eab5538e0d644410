import { HttpError } from '../../frame/service';
import { isRecord, type Given } from './given';

/** The most parameters of a query, more than the app sends: a limit for the work of one request. */
const mostParameters = 2000;
const deepestKey = 16;

/**
 * Reads `filters[name][$in][0]=a&sort=id` as nested records and lists. The records have no prototype, against
 * prototype pollution by names such as "__proto__".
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

/**
 * As in Strapi's own parser (qs), a longer list becomes a record, which filters refuse: more ids must be asked for in
 * batches.
 */
const lastInList = 100;

/** A record with the keys 0, 1, 2 … is a list. */
function withLists(value: Given): Given {
  if (!isRecord(value)) return value;
  for (const [name, inner] of Object.entries(value)) value[name] = withLists(inner);
  const isList = Object.keys(value).every((name) => /^\d+$/.test(name) && Number(name) <= lastInList);
  return isList ? Object.values(value) : value;
}

function emptyRecord(): Record<string, Given> {
  return Object.create(null);
}

function decode(text: string): string {
  return decodeURIComponent(text.replaceAll('+', ' '));
}
