export interface Part {
  head: string;
  content: Buffer;
}

/** The longest head of a part, in bytes: it holds a name and a type. */
const longestHead = 2000;

/** The first parts of a body, `most` of them: to look for millions would keep everybody else waiting. */
export function readParts(body: Buffer, contentType: string, most: number): Part[] {
  const name = /boundary="?([^";]+)"?/.exec(contentType)?.[1];
  const parts: Part[] = [];
  if (!name) return parts;
  const boundary = Buffer.from(`--${name}`);
  let at = body.indexOf(boundary);
  while (at >= 0 && parts.length < most) {
    const next = body.indexOf(boundary, at + boundary.length);
    const headEnd = body.indexOf('\r\n\r\n', at);
    if (next < 0 || headEnd < 0 || headEnd > Math.min(next, at + longestHead)) break;
    // Each part is followed by a line break that belongs to the boundary.
    parts.push({ head: body.toString('utf8', at, headEnd), content: body.subarray(headEnd + 4, next - 2) });
    at = next;
  }
  return parts;
}
