import { HttpError } from '../../frame/service';

/** The longest path in characters, enough for a photo's name and one of its fields. */
const longestPath = 2000;

/** "days.`2026-01-02`.x" as its names; inside backticks, "\" makes the next character plain. */
export function parseFieldPath(path: string): string[] {
  if (path.length > longestPath)
    throw new HttpError(400, `A field path has more than ${longestPath} characters`);
  const names: string[] = [];
  const name = /`((?:[^`\\]|\\.)+)`|([^.`]+)/y;
  let at = 0;
  while (at <= path.length) {
    name.lastIndex = at;
    const found = name.exec(path);
    if (!found) break;
    names.push(found[2] ?? (found[1] ?? '').replace(/\\(.)/g, '$1'));
    at = name.lastIndex;
    if (at === path.length) return names;
    if (path[at] !== '.') break;
    at += 1;
  }
  throw new HttpError(400, `"${path}" isn't a field path`);
}
