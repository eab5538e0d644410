import type { ServerRequest } from './service';

/** The first language of `Accept-Language`. The app sends only its own; browsers list the preferred one first. */
export const requestLanguage = ({ headers }: ServerRequest): string | undefined =>
  /^[a-z]+/.exec(headers['accept-language']?.toLowerCase() ?? '')?.[0];
