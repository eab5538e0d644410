import type { ServerRequest } from '../frame/service';

/**
 * Records store links to this server without a host. Answers get the host of the request, because a phone needs
 * absolute addresses, and the server has several.
 */
export function absolutePictures(answer: string, request: Pick<ServerRequest, 'headers'>): string {
  const { host } = request.headers;
  if (!host || !/^[\w.:[\]-]+$/.test(host)) return answer;
  const protocol = request.headers['x-forwarded-proto'] === 'https' ? 'https' : 'http';
  return answer.replace(
    /(["(])(\/(?:pictures|shops|site|uploads|ExploreStack|stock-photos|video|v0\/b)\/)/g,
    `$1${protocol}://${host}$2`,
  );
}
