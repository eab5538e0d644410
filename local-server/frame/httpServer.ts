import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { openBodyRooms, type BodyRoom } from './bodyRoom';
import { crossOriginHeaders, isLoopback, preflightAnswer } from './crossOrigin';
import { errorAnswer } from './errorAnswer';
import { parseJson } from './parseJson';
import { senderOf } from './senderOf';
import { HttpError, type ServerAnswer, type ServerRequest, type Service } from './service';
import { acceptAll, takeTurns } from './takeTurns';
import { DroppedConnection } from './testSwitches';
import { endWorkerThreads } from './workerThread';

/** The longest body, in bytes: the app sends photos as JPEG files of far less. */
const bodyLimit = 15 * 1024 * 1024;

/** The longest JSON body, in bytes: records are small, and parsing a large body would block the event loop. */
const jsonLimit = 500_000;

/** In bytes, from which on texts and records are compressed: a full shelf takes a phone minutes on a bad network. */
const longAnswer = 5000;

/** How long open answers may go on when the server is asked to end. */
const closingMilliseconds = 2000;

export interface HttpServer {
  port: number;
  close(): Promise<void>;
}

export interface HttpServerOptions {
  services: readonly Service[];
  /** The address to listen on; by default, only this machine can connect. */
  host?: string;
  /** The port to listen on; by default, any free one. */
  port?: number;
  log?(line: string): void;
}

export async function openHttpServer({
  services,
  host = '127.0.0.1',
  port = 0,
  log = console.error,
}: HttpServerOptions): Promise<HttpServer> {
  const roomFor = openBodyRooms();
  const server = createServer((incoming, response) => {
    const sender = senderOf(clientAddress(incoming));
    const room = roomFor(sender);
    const ownTurn = () => turn(sender, incoming.headers.authorization);
    void serve(incoming, response, { services, log, sender, ownTurn, room }).finally(room.free);
  });
  const turn = takeTurns(acceptAll(server));
  // Keep-alive: longer than clients keep idle connections, since reusing one while it closes fails with ECONNRESET.
  server.keepAliveTimeout = 60_000;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });

  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeIdleConnections();
      const impatience = setTimeout(() => server.closeAllConnections(), closingMilliseconds);
      await closed;
      clearTimeout(impatience);
      for (const service of services) service.close?.();
      await endWorkerThreads();
    },
  };
}

interface Client {
  sender: string;
  ownTurn(): Promise<void>;
  room: BodyRoom;
}

interface Serving extends Client {
  services: readonly Service[];
  log(line: string): void;
}

async function serve(
  incoming: IncomingMessage,
  response: ServerResponse,
  { services, log, ...client }: Serving,
) {
  const request = readRequest(incoming, client);
  try {
    await client.ownTurn();
    // A client that left while it waited reads no answer. What it has written still counts.
    if (request.method === 'GET' && incoming.socket.destroyed) return;
    const answer = preflightAnswer(request) ?? (await firstAnswer(services, request));
    await send(answer, request, response);
  } catch (thrown) {
    const error = thrown instanceof URIError ? new HttpError(400, 'The address has a broken escape') : thrown;
    // The client has disconnected, so nobody reads an answer.
    if (incoming.socket.destroyed) return;
    if (error instanceof DroppedConnection) {
      incoming.socket.destroy();
      return;
    }
    if (!(error instanceof HttpError)) {
      log(
        `${request.method} ${request.path} failed: ${error instanceof Error ? error.stack : String(error)}`,
      );
    }
    if (response.headersSent) response.destroy();
    else await send(errorAnswer(error), request, response).catch(() => response.destroy());
  }
}

async function firstAnswer(services: readonly Service[], request: ServerRequest): Promise<ServerAnswer> {
  for (const service of services) {
    const answer = await service.handle(request);
    if (answer) return answer;
  }
  throw new HttpError(404, 'Not Found');
}

function readRequest(incoming: IncomingMessage, { sender, ownTurn, room }: Client): ServerRequest {
  const url = incoming.url ?? '/';
  const queryAt = url.indexOf('?');
  let body: Promise<Buffer> | undefined;
  const readBody = async (most = bodyLimit) => {
    const bytes = await (body ??= collectBody(incoming, most, room));
    if (bytes.length > most) throw tooLarge(most);
    await ownTurn();
    return bytes;
  };
  return {
    method: incoming.method ?? 'GET',
    path: queryAt < 0 ? url : url.slice(0, queryAt),
    query: queryAt < 0 ? '' : url.slice(queryAt + 1),
    headers: incoming.headers,
    remoteAddress: clientAddress(incoming),
    sender,
    body: readBody,
    json: async () => parseJson((await readBody(jsonLimit)).toString('utf8')),
  };
}

/**
 * The client's address. `X-Forwarded-For` is only believed from a reverse proxy on this machine, which adds its client
 * last: `isAskedHere` relies on it.
 */
function clientAddress({ socket: { remoteAddress = '' }, headers }: IncomingMessage): string {
  const forwarded = isLoopback(remoteAddress) ? String(headers['x-forwarded-for'] ?? '') : '';
  return forwarded.split(',').at(-1)!.trim() || remoteAddress;
}

const tooLarge = (most: number) => new HttpError(413, `The body is larger than ${most} bytes`);

async function collectBody(incoming: IncomingMessage, most: number, room: BodyRoom): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let length = 0;
  let hasRoom = true;
  for await (const chunk of incoming as AsyncIterable<Buffer>) {
    length += chunk.length;
    // The rest of the body is read and dropped: closing the connection early would hide the 413 from the client.
    hasRoom &&= length > most || room.take(chunk.length);
    if (length <= most && hasRoom) chunks.push(chunk);
    else chunks.length = 0;
  }
  if (length > most) throw tooLarge(most);
  if (!hasRoom) throw new HttpError(429, 'Too much is sent at a time');
  return Buffer.concat(chunks);
}

async function send(answer: ServerAnswer, request: ServerRequest, response: ServerResponse) {
  const { status, body } = answer;
  response.statusCode = status;
  for (const [name, value] of Object.entries({ ...crossOriginHeaders(request), ...answer.headers })) {
    response.setHeader(name, value);
  }

  if (body instanceof Readable) {
    if (request.method === 'HEAD') {
      // The answer to a HEAD request lacks the file, which may have vanished since: without a listener, the stream's
      // error would end the process.
      body.on('error', () => undefined).destroy();
      response.end();
      return;
    }
    await pipeline(body, response);
    return;
  }

  const [plain, contentType] = asBytes(body);
  const isLong = plain !== body && plain.length > longAnswer;
  const isPacked = isLong && String(request.headers['accept-encoding']).includes('gzip');
  const bytes = isPacked ? await pack(plain) : plain;
  if (isPacked) response.setHeader('content-encoding', 'gzip').appendHeader('vary', 'Accept-Encoding');
  if (contentType && !response.hasHeader('content-type')) response.setHeader('content-type', contentType);
  if (status !== 204 && status !== 304 && !response.hasHeader('content-length')) {
    response.setHeader('content-length', bytes.length);
  }
  response.end(request.method === 'HEAD' ? undefined : bytes);
}

const pack = promisify<Buffer, Buffer>(gzip);

function asBytes(body: Exclude<ServerAnswer['body'], Readable>): [bytes: Buffer, contentType?: string] {
  if (body === undefined) return [Buffer.alloc(0)];
  if (Buffer.isBuffer(body)) return [body, 'application/octet-stream'];
  if (typeof body === 'string') return [Buffer.from(body), 'text/plain; charset=utf-8'];
  return [Buffer.from(JSON.stringify(body)), 'application/json'];
}
