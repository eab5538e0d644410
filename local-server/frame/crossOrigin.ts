import type { ServerAnswer, ServerRequest } from './service';

/**
 * CORS for any port of this machine, because the development build is served on another one. Other origins are
 * refused: they could read reset links and test accounts.
 */
export function crossOriginHeaders(request: ServerRequest): Record<string, string> {
  const { origin } = request.headers;
  if (!origin || !isOnThisMachine(origin, request)) return {};
  return { 'access-control-allow-origin': origin, vary: 'Origin' };
}

/** Whether an address belongs to the machine that the client called, on any port. */
export function isOnThisMachine(address: string, { headers }: ServerRequest): boolean {
  return machine(address) !== undefined && machine(address) === machine(`http://${headers.host}`);
}

/** Refuses other devices of the network, and DNS rebinding: a foreign host name that resolves to this machine. */
export function isAskedHere({ remoteAddress, headers }: ServerRequest): boolean {
  return isLoopback(remoteAddress) && machine(`http://${headers.host}`) === 'localhost';
}

export const isLoopback = (address: string) => /^(::ffff:)?127\.|^::1$/.test(address);

/** Answers CORS preflight requests; undefined for others. */
export function preflightAnswer(request: ServerRequest): ServerAnswer | undefined {
  if (request.method !== 'OPTIONS' || !request.headers['access-control-request-method']) return undefined;
  return {
    status: 204,
    headers: {
      'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
      // The allowed headers are named one by one: "*" doesn't cover Authorization.
      'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '',
      'access-control-max-age': '600',
    },
  };
}

function machine(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const { hostname } = new URL(address);
  return ['127.0.0.1', '[::1]'].includes(hostname) ? 'localhost' : hostname;
}
