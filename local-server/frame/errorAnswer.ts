import { STATUS_CODES } from 'node:http';

import { HttpError, type ServerAnswer } from './service';

/** The one form of every error; the clients of all services read `error.message`. */
export function errorAnswer(error: unknown): ServerAnswer {
  const { status, message, details } =
    error instanceof HttpError ? error : new HttpError(500, 'Internal Server Error');
  const name = `${(STATUS_CODES[status] ?? 'Unknown').replace(/ (Error)?/g, '')}Error`;
  return { status, body: { data: null, error: { status, name, message, details } } };
}
