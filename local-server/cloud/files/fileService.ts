import { userFolders } from '@/platform/cloud/userPlaces';

import { hasRoomForPictures } from '../../frame/roomForPictures';
import {
  HttpError,
  type ServerAnswer,
  type ServerContext,
  type ServerRequest,
  type Service,
} from '../../frame/service';
import { callerOf } from '../caller';
import type { IdTokens } from '../idTokens';
import type { FileStore, StoredFile } from './fileStore';
import { listFolder } from './listFolder';
import { readUpload } from './readUpload';

/** The file's whole path is one segment, its slashes encoded. */
const address = /^\/v0\/b\/([^/]+)\/o(?:\/([^/]+))?$/;

/** The largest file, in bytes. The app's photos have up to 1,600 points a side; `storage.rules` has the same limit. */
const longestFile = 8 * 1024 * 1024;

/** The most files in each folder of a user: five photos a day for ten years. Listing some reads the paths of all. */
const mostFiles = 20_000;
const longestPath = 250;

/** Stores the pictures of the photo journal, face scans, scanned products and shelves. */
export function createFileService(context: ServerContext, store: FileStore, idTokens: IdTokens): Service {
  async function upload(
    request: ServerRequest,
    bucket: string,
    query: URLSearchParams,
  ): Promise<ServerAnswer> {
    const path = query.get('name') ?? '';
    const uid = callerOf(request, idTokens);
    if (!isOwner(uid, path) || !isEmptied(path) || path.length > longestPath) refuse();
    const [kind] = path.split('/');
    const isFull = store.countBelow(`${kind}/${uid}/`) >= mostFiles;
    if (isFull || !(await hasRoomForPictures(context))) throw new HttpError(402, 'Quota exceeded');
    const { contentType, bytes } = readUpload(
      await request.body(longestFile),
      request.headers['content-type'] ?? '',
    );
    if (!/^image\/[\w.+-]+$/.test(contentType)) refuse();
    store.put(path, contentType, bytes, context.now());
    return describe(store.get(path)!, bucket);
  }

  return {
    name: 'files',
    async handle(request) {
      const [, bucket, encodedPath] = address.exec(request.path) ?? [];
      if (!bucket) return undefined;
      const query = new URLSearchParams(request.query);
      if (!encodedPath) {
        if (request.method === 'POST') return upload(request, bucket, query);
        const folder = query.get('prefix') ?? '';
        if (!isOwner(callerOf(request, idTokens), folder)) refuse();
        return { status: 200, body: listFolder(store.pathsBelow(folder), folder, query) };
      }

      const path = decodeURIComponent(encodedPath);
      const file = store.get(path);
      const isDownload = query.get('alt') === 'media';
      if (isDownload && file && query.get('token') === file.token) return download(file, store.bytes(path)!);

      if (!isOwner(callerOf(request, idTokens), path)) refuse();
      if (!file) throw new HttpError(404, 'Not Found');
      if (request.method === 'DELETE') {
        store.remove(path);
        return { status: 204 };
      }
      return isDownload ? download(file, store.bytes(path)!) : describe(file, bucket);
    },
  };
}

/**
 * Whether a path belongs to the user: it begins with the folder and the owner's id, as in `scans/<uid>/…`. Other files
 * need their download token.
 */
function isOwner(uid: string, path: string): boolean {
  const [kind, owner, ...rest] = path.split('/');
  return Boolean(kind) && owner === uid && rest.length > 0;
}

/** Whether deleting an account also empties the picture's folder. Others are refused: their pictures would stay. */
const isEmptied = (path: string) => userFolders.some((kind) => path.startsWith(`${kind}/`));

function refuse(): never {
  throw new HttpError(403, 'Permission denied');
}

function download({ contentType }: StoredFile, body: Buffer): ServerAnswer {
  const headers = {
    'content-type': contentType,
    // A picture can be an SVG with a script, which must not run as a page of the app.
    'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
    'x-content-type-options': 'nosniff',
    'cache-control': 'private, max-age=3600',
  };
  return { status: 200, headers, body };
}

function describe({ path, contentType, size, token, createdAt }: StoredFile, bucket: string): ServerAnswer {
  const time = new Date(createdAt).toISOString();
  return {
    status: 200,
    body: {
      name: path,
      bucket,
      contentType,
      size: String(size),
      timeCreated: time,
      updated: time,
      downloadTokens: token,
    },
  };
}
