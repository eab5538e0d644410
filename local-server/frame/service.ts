import type { IncomingHttpHeaders } from 'node:http';
import type { Readable } from 'node:stream';

export interface ServerRequest {
  method: string;
  /** The path, still percent-encoded: some clients put "%2F" and ":" into one path segment. */
  path: string;
  /** The query string without "?", still encoded. */
  query: string;
  headers: IncomingHttpHeaders;
  /** The client's IP address. */
  remoteAddress: string;
  /** The client's network. Rate limits count all of its addresses as one client. */
  sender: string;
  /**
   * Reads the body once and keeps it. One with more than `most` bytes rejects with an `HttpError` 413 and isn't
   * buffered: a thousand of them would fill the memory.
   */
  body(most?: number): Promise<Buffer>;
  /** The record or list in the body, whatever its content type; rejects with an `HttpError` 400 when it is none. */
  json(): Promise<object>;
}

export interface ServerAnswer {
  status: number;
  headers?: Record<string, string>;
  /** An object is sent as JSON. */
  body?: string | Buffer | Readable | object;
}

/** One of the servers that share the process and its port. The first service that answers wins. */
export interface Service {
  name: string;
  /** Answers a request; undefined when its path belongs to another service. */
  handle(request: ServerRequest): Promise<ServerAnswer | undefined>;
  /** Called before the process ends. */
  close?(): void;
}

/** What every service gets when it is created. */
export interface ServerContext {
  /** The folder that holds all data of this installation. */
  dataDir: string;
  /** The time in milliseconds, which tests can set. Every date that a server writes comes from here. */
  now(): number;
  log(line: string): void;
}

export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly details: object = {},
  ) {
    super(message);
  }
}
