export type QueryValue =
  | string
  | number
  | boolean
  | null
  | undefined
  | readonly QueryValue[]
  | { readonly [name: string]: QueryValue };

/** The parameters that the content server understands, sent in the order in which they are written. */
export interface StrapiQuery {
  filters?: QueryValue;
  populate?: QueryValue;
  fields?: readonly string[];
  /** The order of the records, as { field: 'desc' } or ['field:DESC']. */
  sort?: Record<string, 'asc' | 'desc'> | readonly string[];
  pagination?: { page?: number; pageSize?: number } | { limit: number };
  publicationState?: 'live' | 'preview';
  locale?: string;
}

/** Bracket notation: filters[user_id][$eq]=7. A member without a value is left out. */
export function queryString(query: StrapiQuery): string {
  return Object.entries(query)
    .flatMap(([name, value]) => parameters(name, value as QueryValue))
    .join('&');
}

function parameters(key: string, value: QueryValue): string[] {
  if (value === null || value === undefined) return [];
  if (typeof value !== 'object') return [`${key}=${encodeURIComponent(value)}`];
  return Object.entries(value).flatMap(([name, inner]) => parameters(`${key}[${name}]`, inner));
}
