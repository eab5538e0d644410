import { buffer } from 'node:stream/consumers';
import { Readable } from 'node:stream';

import { pictureToken } from '../demo-account/demoPictures';
import { HttpError, type Service } from '../frame/service';
import { photographDrawing } from './photographDrawing';

/** The bytes of a photo by its web address; undefined when this machine doesn't have it. */
export type PhotoReader = (address: string) => Promise<Buffer | undefined>;

/** The paths of all pictures on this server: files of the cloud, uploads, and drawings. */
const pictureRoots = /^\/(v0\/b|uploads|pictures)\//;

/**
 * Reads a photo by its address from the server's own services. Nothing is fetched over the network, against SSRF:
 * addresses come with requests. Their host is ignored, because stored addresses keep the name that this machine had
 * at that time.
 */
export function createPhotoReader(services: () => readonly Service[]): PhotoReader {
  return async (address) => {
    if (!URL.canParse(address)) return undefined;
    const { pathname: path, search, searchParams } = new URL(address);
    if (!pictureRoots.test(path)) return undefined;
    // Only the demo account's own drawings have this token; uploaded files get random ones.
    const isOfDemo = path.startsWith('/v0/b/') && searchParams.get('token') === pictureToken;
    const isOwnDrawing = isOfDemo || path.startsWith('/pictures/');
    const nothing = async () => Buffer.alloc(0);
    const request = {
      method: 'GET',
      path,
      query: search.slice(1),
      headers: {},
      remoteAddress: '',
      sender: '',
      body: nothing,
      json: async () => ({}),
    };
    try {
      for (const service of services()) {
        const answer = await service.handle(request);
        if (!answer) continue;
        const bytes = answer.status === 200 ? await bytesOf(answer.body) : undefined;
        return bytes && isOwnDrawing ? photographDrawing(bytes) : bytes;
      }
    } catch (error) {
      if (!(error instanceof HttpError)) throw error;
    }
    return undefined;
  };
}

async function bytesOf(body: unknown): Promise<Buffer | undefined> {
  if (body instanceof Readable) return buffer(body);
  return typeof body === 'string' || Buffer.isBuffer(body) ? Buffer.from(body) : undefined;
}
