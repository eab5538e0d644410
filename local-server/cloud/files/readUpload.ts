import { readParts } from '../../frame/multipart';
import { parseJson } from '../../frame/parseJson';
import { HttpError } from '../../frame/service';

interface Upload {
  contentType: string;
  bytes: Buffer;
}

/** An upload has two parts: the metadata as JSON, and the file's bytes. */
const partsOfUpload = 2;

export function readUpload(body: Buffer, contentType: string): Upload {
  const [description, content] = readParts(body, contentType, partsOfUpload);
  if (!description || !content) throw new HttpError(400, 'An upload has a description and a content');
  const { contentType: described } = parseJson(description.content.toString('utf8')) as {
    contentType?: string;
  };
  const ownType = /content-type: *([^\r\n]+)/i.exec(content.head)?.[1];
  return { contentType: described ?? ownType ?? 'application/octet-stream', bytes: content.content };
}
