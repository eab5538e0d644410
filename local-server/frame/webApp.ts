import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { extname, join } from 'node:path';

import { HttpError, type ServerAnswer, type ServerRequest, type Service } from './service';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Precompressed files that the build writes beside the originals, the smallest first. */
const encodings = [
  { name: 'br', ending: '.br' },
  { name: 'gzip', ending: '.gz' },
];

/** A file with its content's hash in its name never changes. */
const hashedName = /[.-][0-9a-f]{20}\./;

/** Serves the built app. It answers every path, so it comes last. */
export function createWebApp(folder: string): Service {
  return {
    name: 'web app',
    async handle(request) {
      if (request.method !== 'GET' && request.method !== 'HEAD') return undefined;
      const path = readPath(request.path);
      const file = path && fileAnswer(folder, path, request);
      if (file) return file;
      if (extname(request.path)) throw new HttpError(404, 'Not Found');
      // Client-side routing: any path without a file gets index.html.
      return (
        fileAnswer(folder, '/index.html', request) ?? {
          status: 503,
          body: `The app is not built yet: there is no index.html in ${folder}. "npm start" builds it.`,
        }
      );
    },
  };
}

/** A file's path; undefined when it is malformed. Names that begin with a dot are refused, against path traversal. */
function readPath(encoded: string): string | undefined {
  try {
    const path = decodeURIComponent(encoded);
    return /\0|[/\\]\./.test(path) ? undefined : path;
  } catch {
    return undefined;
  }
}

function fileAnswer(folder: string, path: string, request: ServerRequest): ServerAnswer | undefined {
  const file = join(folder, path);
  const found = fileFacts(file);
  if (!found) return undefined;

  const accepted = String(request.headers['accept-encoding'] ?? '')
    .split(',')
    .map((name) => name.trim());
  const encoding = encodings.find(({ name, ending }) => accepted.includes(name) && fileFacts(file + ending));
  const served = encoding ? file + encoding.ending : file;
  const size = encoding ? fileFacts(served)?.size : found.size;

  const tag = `"${found.mtimeMs.toString(36)}-${found.size.toString(36)}${encoding ? `-${encoding.name}` : ''}"`;
  const headers: Record<string, string> = {
    'content-type': contentTypes[extname(file).toLowerCase()] ?? 'application/octet-stream',
    'cache-control': hashedName.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    etag: tag,
    vary: 'Accept-Encoding',
    'x-content-type-options': 'nosniff',
  };
  if (path.endsWith('.html')) headers['content-security-policy'] = contentPolicy(folder);
  if (request.headers['if-none-match'] === tag) return { status: 304, headers };
  if (encoding) headers['content-encoding'] = encoding.name;
  headers['content-length'] = String(size);
  return { status: 200, headers, body: createReadStream(served) };
}

/** The Content-Security-Policy. The build writes it, since it knows which hosts the app calls. */
function contentPolicy(folder: string): string {
  const file = join(folder, '.content-policy');
  if (!existsSync(file)) return "frame-ancestors 'self'";
  // Photos are stored with the address by which their device reached this server, so all of this machine's addresses
  // are allowed.
  const cards = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  const names = [
    'localhost',
    ...cards.filter(({ family }) => family === 'IPv4').map(({ address }) => address),
  ];
  const own = names.map((name) => `http://${name}:*`).join(' ');
  return readFileSync(file, 'utf8').replaceAll('OWN-ADDRESSES', own);
}

function fileFacts(file: string) {
  // A name that is too long for the system would be an error, not a missing file.
  if (file.length > 1000 || /[^/\\]{250}/.test(file)) return undefined;
  const facts = statSync(file, { throwIfNoEntry: false });
  return facts?.isFile() ? facts : undefined;
}
