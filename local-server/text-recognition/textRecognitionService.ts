import { onePlaceEach } from '../frame/onePlaceEach';
import { withOwnErrors } from '../frame/ownErrors';
import { parseJson } from '../frame/parseJson';
import { HttpError, type ServerRequest, type Service } from '../frame/service';
import { PhotoError } from '../photos/openPhoto';
import type { PhotoReader } from '../photos/photoReader';
import { readText } from './readText';

/** The most photos of one request: more would keep everybody else waiting. */
const mostPhotos = 5;

/** What one photo of a request looks like; everything may be missing. */
interface PhotoRequest {
  image?: { content?: unknown; source?: { imageUri?: unknown } };
}

const isRequest = (one: PhotoRequest | null): one is PhotoRequest => typeof one === 'object' && one !== null;

const statusNames: Readonly<Record<number, string>> = {
  400: 'INVALID_ARGUMENT',
  403: 'PERMISSION_DENIED',
  404: 'NOT_FOUND',
  413: 'INVALID_ARGUMENT',
  429: 'RESOURCE_EXHAUSTED',
};

/** Reads the print on photos, as the text detection of the Google Vision API does. */
export function createTextRecognition(photoAt: PhotoReader): Service['handle'] {
  // A queue for each sender's address, since nobody signs in here. A family may share one, and each of them scans a
  // product.
  const takeTurn = onePlaceEach<string>(10);

  async function recognize({ image }: PhotoRequest): Promise<object> {
    const { content, source } = image ?? {};
    try {
      const bytes =
        typeof content === 'string'
          ? Buffer.from(content, 'base64')
          : await photoAt(String(source?.imageUri));
      if (!bytes) throw new PhotoError("The image's address can't be read from this machine");
      const text = await readText(bytes);
      return text ? { textAnnotations: [{ description: text }], fullTextAnnotation: { text } } : {};
    } catch (error) {
      if (!(error instanceof PhotoError)) throw error;
      return { error: { code: 3, message: error.message } };
    }
  }

  async function annotate(request: ServerRequest) {
    if (request.method !== 'POST' || request.path !== '/vision/v1/images:annotate') {
      throw new HttpError(404, 'There is no such method');
    }
    if (!new URLSearchParams(request.query).get('key')) throw new HttpError(403, 'The API key is missing');
    const { requests } = parseJson((await request.body()).toString('utf8')) as {
      requests?: (PhotoRequest | null)[];
    };
    if (!Array.isArray(requests) || requests.length === 0) throw new HttpError(400, 'No image is given');
    if (requests.length > mostPhotos) {
      throw new HttpError(400, `A request can hold ${mostPhotos} images, not ${requests.length}`);
    }
    if (!requests.every(isRequest)) throw new HttpError(400, 'Each image needs a record of its own');
    const responses = await takeTurn(request.sender, async () => {
      const read: object[] = [];
      for (const one of requests) read.push(await recognize(one));
      return read;
    });
    return { status: 200, body: { responses } };
  }

  return withOwnErrors(annotate, ({ status, message }) => ({
    error: { code: status, message, status: statusNames[status] ?? 'UNKNOWN' },
  }));
}
