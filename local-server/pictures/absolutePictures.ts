import type { ServerRequest } from '../frame/service';

/**
 * Records are written before anybody knows under which address the server will be asked, so their links to
 * pictures, shops, the blog, uploads, files of the cloud and shared lists begin with a slash. A phone needs the whole
 * address: the one it has just used.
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
