import { HttpError } from './service';

/**
 * How deep JSON can be nested, deeper than any record or document is. SQLite's JSON functions fail at 1,000 levels, and
 * recursion would overflow the stack.
 */
const deepest = 100;

/** The most commas and brackets in a body. No record has as many, and reading a hundred thousand blocks the event loop. */
const usualMarks = 30_000;

/** JSON that came with a request: a record or a list, since no service expects anything else. */
export function parseJson(text: string, mostMarks = usualMarks): object {
  if (hasTooManyMarks(text, mostMarks)) throw new HttpError(400, 'The body has too many members');
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new HttpError(400, "The body isn't valid JSON");
  }
  if (!isNested(value)) throw new HttpError(400, 'The body must be a JSON record');
  if (isDeeperThan(deepest, value)) throw new HttpError(400, `The body has more than ${deepest} levels`);
  return value;
}

/** Fast for photos too: base64 has neither commas nor brackets. */
function hasTooManyMarks(text: string, mostMarks: number): boolean {
  let count = 0;
  for (const mark of '[{,') {
    for (let at = text.indexOf(mark); at >= 0 && count <= mostMarks; at = text.indexOf(mark, at + 1)) count++;
  }
  return count > mostMarks;
}

function isDeeperThan(levels: number, value: object): boolean {
  const inner = Object.values(value).filter(isNested);
  return levels === 0 ? inner.length > 0 : inner.some((one) => isDeeperThan(levels - 1, one));
}

function isNested(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
