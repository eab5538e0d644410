import { parseJson } from '../../frame/parseJson';
import { HttpError } from '../../frame/service';

interface Upload {
  contentType: string;
  bytes: Buffer;
}

/** The metadata as JSON, then the file's bytes. */
const partsOfUpload = 2;

export function readUpload(body: Buffer, contentType: string): Upload {
  const boundary = /boundary="?([^";]+)"?/.exec(contentType)?.[1];
  const parts = boundary ? splitParts(body, Buffer.from(`--${boundary}`)) : [];
  const [description, content] = parts;
  if (!description || !content) throw new HttpError(400, 'An upload has a description and a content');
  const { contentType: described } = parseJson(description.content.toString('utf8')) as {
    contentType?: string;
  };
  const ownType = /content-type: *([^\r\n]+)/i.exec(content.head)?.[1];
  return { contentType: described ?? ownType ?? 'application/octet-stream', bytes: content.content };
}

function splitParts(body: Buffer, boundary: Buffer) {
  const parts: { head: string; content: Buffer }[] = [];
  let at = body.indexOf(boundary);
  while (at >= 0 && parts.length < partsOfUpload) {
    const next = body.indexOf(boundary, at + boundary.length);
    if (next < 0) break;
    const headEnd = body.indexOf('\r\n\r\n', at);
    // Each part is followed by a line break that belongs to the boundary.
    parts.push({ head: body.toString('utf8', at, headEnd), content: body.subarray(headEnd + 4, next - 2) });
    at = next;
  }
  return parts;
}
