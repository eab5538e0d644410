import { HttpError } from './service';

/** JSON that came with a request. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text) as unknown;
  } catch {
    throw new HttpError(400, 'The body is no valid JSON');
  }
}
