import { withOwnErrors } from '../frame/ownErrors';
import { HttpError, type ServerAnswer, type ServerRequest, type Service } from '../frame/service';
import { renderPhoto } from '../stock-photos/renderPhoto';
import { filmScene, sceneOfVideo } from './filmScene';
import { playerPage } from './playerPage';

const keptADay = { 'cache-control': 'public, max-age=86400' };

/** Stands in for the hosts of courses and lessons: a player's page, and each video's file and still. */
export function createVideos(): Service['handle'] {
  /** A cache: drawing a film takes a second, and players ask for it in parts. */
  const films = new Map<string, Promise<Buffer>>();

  async function handle(request: ServerRequest): Promise<ServerAnswer> {
    const [, , first = '', second = ''] = request.path.split('/');
    const query = new URLSearchParams(request.query);
    const id = first === 'embed' ? second : first;
    if (!/^[\w-]{1,64}$/.test(id)) throw new HttpError(404, 'There is no such video');
    if (first === 'embed') return playerPage(id, query);
    const scene = sceneOfVideo(id);
    if (second === 'thumbnail.png') {
      const headers = { ...keptADay, 'content-type': 'image/jpeg' };
      const size = new URLSearchParams({ w: query.get('width') ?? '640', h: '360', fit: 'crop' });
      return { status: 200, headers, body: await renderPhoto(scene, size, request.sender) };
    }
    if (second !== 'medium.mp4') throw new HttpError(404, 'There is no such file');
    if (!films.has(scene)) films.set(scene, filmScene(scene));
    return partOf(await films.get(scene)!, request.headers.range);
  }
  return withOwnErrors(handle, ({ message }) => ({ error: { type: 'not_found', messages: [message] } }));
}

/** HTTP ranges: players jump to a place in a film by asking for the bytes from there on. */
function partOf(film: Buffer, range: string | undefined): ServerAnswer {
  const headers = { ...keptADay, 'content-type': 'video/webm', 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (from === undefined) return { status: 200, headers, body: film };
  const start = Number(from);
  const end = Math.min(film.length - 1, to ? Number(to) : film.length - 1);
  if (start > end) return { status: 416, headers: { 'content-range': `bytes */${film.length}` } };
  return {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${film.length}` },
    body: film.subarray(start, end + 1),
  };
}
