import type { ServerAnswer, ServerRequest } from './service';

/**
 * Pages of the same machine may read answers whatever their port, because the development build is served
 * beside this server. Pages of other machines may not: they could read reset links and test accounts.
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

/** Neither another device of the network nor a page under a stranger's name that leads to this machine. */
export function isAskedHere({ remoteAddress, headers }: ServerRequest): boolean {
  return /^(::ffff:)?127\.|^::1$/.test(remoteAddress) && machine(`http://${headers.host}`) === 'localhost';
}

/** The answer to the browser's question whether it may send a request; undefined for other requests. */
export function preflightAnswer(request: ServerRequest): ServerAnswer | undefined {
  if (request.method !== 'OPTIONS' || !request.headers['access-control-request-method']) return undefined;
  return {
    status: 204,
    headers: {
      'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
      // Named one by one: "*" doesn't cover Authorization.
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
