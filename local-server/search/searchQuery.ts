import type { ServerRequest } from '../frame/service';
import type { SearchQuery } from './searchIndex';
import { SearchError } from './searchError';

const mostHits = 1000;

/**
 * The longest search, in bytes: with all of the app's filters set, it has seventeen thousand. Every condition of a
 * filter looks at all documents.
 */
const longestSearch = 60_000;

/** The parameters of a search, from the body of a POST or the query of a GET. */
export async function readSearchQuery(request: ServerRequest): Promise<SearchQuery> {
  await request.body(longestSearch);
  const given = request.method === 'GET' ? parametersOf(request.query) : await request.json();
  if (typeof given !== 'object' || given === null || Array.isArray(given)) {
    throw new SearchError(400, 'bad_request', 'The body of a search is a record of its parameters.');
  }
  const { q, filter, sort, offset, limit, attributesToRetrieve, ...others } = given as Record<
    string,
    unknown
  >;
  const [unknown] = Object.keys(others);
  if (unknown) {
    throw new SearchError(
      400,
      'bad_request',
      `Unknown field \`${unknown}\`: expected one of \`q\`, \`filter\`, \`sort\`, \`offset\`, \`limit\`, \`attributesToRetrieve\`.`,
    );
  }
  if (q !== undefined && q !== null && typeof q !== 'string') throw invalid('q', 'a text');
  const fields = texts('attributesToRetrieve', attributesToRetrieve);
  return {
    text: q ?? '',
    filter,
    sort: texts('sort', sort) ?? [],
    offset: wholeNumber('offset', offset, 0),
    limit: Math.min(wholeNumber('limit', limit, 20), mostHits),
    fields: fields?.includes('*') ? undefined : fields,
  };
}

/** In the query of a GET, lists are texts joined by commas. */
function parametersOf(query: string): Record<string, unknown> {
  const parameters: Record<string, unknown> = Object.fromEntries(new URLSearchParams(query));
  for (const list of ['sort', 'attributesToRetrieve']) {
    if (typeof parameters[list] === 'string') parameters[list] = parameters[list].split(',');
  }
  for (const number of ['offset', 'limit']) {
    if (typeof parameters[number] === 'string') parameters[number] = Number(parameters[number]);
  }
  return parameters;
}

function texts(name: string, given: unknown): string[] | undefined {
  if (given === undefined || given === null) return undefined;
  if (Array.isArray(given) && given.every((entry) => typeof entry === 'string')) return given;
  throw invalid(name, 'a list of texts');
}

function wholeNumber(name: string, given: unknown, otherwise: number): number {
  if (given === undefined || given === null) return otherwise;
  if (typeof given === 'number' && Number.isInteger(given) && given >= 0) return given;
  throw invalid(name, 'a whole number that is not negative');
}

const codes: Readonly<Record<string, string>> = {
  q: 'invalid_search_q',
  sort: 'invalid_search_sort',
  offset: 'invalid_search_offset',
  limit: 'invalid_search_limit',
  attributesToRetrieve: 'invalid_search_attributes_to_retrieve',
};

const invalid = (name: string, expected: string) =>
  new SearchError(400, codes[name] ?? 'bad_request', `Invalid value at \`${name}\`: expected ${expected}.`);
