import { HttpError } from '../../frame/service';

/** A value of a query or a body, as it comes from outside. */
export type Given = unknown;

/** Whether a value is an object, which includes lists. */
export function isRecord(value: Given): value is Record<string, Given> {
  return typeof value === 'object' && value !== null;
}

/** The value, or an empty record in place of anything that has no fields. */
export function recordOf(value: Given): Record<string, Given> {
  return isRecord(value) ? value : {};
}

/** The record in a body, which comes as `{data: …}`. */
export const dataOf = (body: Given): Given => recordOf(body).data;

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
