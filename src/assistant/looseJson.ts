/**
 * Reads members of a JSON record that is still being written, or that a language model has written wrongly: each is
 * looked for by its name, so that a fault in one leaves the others.
 */
function startOf(json: string, name: string): number | undefined {
  // Finds no name within a text, since quotes are escaped there.
  const found = new RegExp(`"${name}"\\s*:\\s*`).exec(json);
  return found ? found.index + found[0].length : undefined;
}

const characters = /[^"\\]*(?:\\.[^"\\]*)*/sy;
const named: Readonly<Record<string, string>> = { n: '\n', t: '\t', r: '', b: '', f: '' };

/** A member that is a text, as far as it has arrived. */
export function readText(json: string, name: string): string | undefined {
  const start = startOf(json, name);
  if (start === undefined || json[start] !== '"') return undefined;
  characters.lastIndex = start + 1;
  const written = characters.exec(json)?.[0].replace(/\\u[\da-f]{0,3}$/i, '') ?? '';
  return written.replace(/\\(u[\da-f]{4}|.)/gis, (_, escaped: string) =>
    escaped.length === 5 ? String.fromCharCode(parseInt(escaped.slice(1), 16)) : (named[escaped] ?? escaped),
  );
}

const closing: Readonly<Record<string, string>> = { '{': '}', '[': ']' };

/** Where the list or record that begins at `start` ends, and which closing brackets it lacks. */
export function endOf(json: string, start: number): { end: number; missing: string } {
  const open: string[] = [];
  // A text without its closing quote reaches to the end of the JSON.
  const marks = /"[^"\\]*(?:\\.[^"\\]*)*"?|[[\]{}]/gs;
  marks.lastIndex = start;
  for (let mark = marks.exec(json); mark; mark = marks.exec(json)) {
    const expected = closing[mark[0]];
    if (expected) open.unshift(expected);
    else if (mark[0].length === 1) open.shift();
    if (open.length === 0) return { end: marks.lastIndex, missing: '' };
  }
  return { end: json.length, missing: open.join('') };
}

/** A member that is a list or a record. It may lack closing brackets, but no closing quote. */
export function readValue(json: string, name: string): unknown {
  const start = startOf(json, name);
  if (start === undefined || !closing[json[start] ?? '']) return undefined;
  const value = json.slice(start);
  // Some language models write every quote with a backslash.
  for (const text of [value, value.replaceAll('\\', '')]) {
    const { end, missing } = endOf(text, 0);
    try {
      return JSON.parse(text.slice(0, end) + missing);
    } catch {
      // The text is parsed again without backslashes, then given up.
    }
  }
  return undefined;
}
