import { STATUS_CODES } from 'node:http';

import { seededRandom } from '../catalogue/seededRandom';
import { withOwnErrors } from '../frame/ownErrors';
import { HttpError, type ServerAnswer, type ServerRequest, type Service } from '../frame/service';
import { absolutePictures } from '../pictures/absolutePictures';
import { sceneNames } from '../pictures/scenes';
import { wordsOf } from '../search/columnWords';
import { renderPhoto } from './renderPhoto';

/** The smallest size of the real service's photos, in pixels. */
const [fullWidth, fullHeight] = [1200, 800];

const renditions: Readonly<Record<string, string>> = {
  original: '',
  large2x: '&dpr=2&h=650&w=940',
  large: '&h=650&w=940',
  medium: '&h=350',
  small: '&h=130',
  portrait: '&fit=crop&h=1200&w=800',
  landscape: '&fit=crop&h=627&w=1200',
  tiny: '&dpr=1&fit=crop&h=200&w=280',
};

/** The longest search in characters: each of its words is compared with every scene. */
const longestSearch = 200;

/** Search words and the scenes that fit them, where a scene has another name. */
const topics: Readonly<Record<string, string>> = {
  background: 'bathroom',
  beauty: 'first-routine',
  sun: 'sunscreen',
  summer: 'heat',
  water: 'dry-or-thirsty',
  pimples: 'acne',
  skin: 'barrier',
};

/** Photos of the real service that the app names by their ids. */
const namedPhotos: Readonly<Record<number, string>> = {
  7020268: 'first-routine',
  15064932: 'barrier',
  5069406: 'dry-or-thirsty',
  2378439: 'vitamin-c',
  682501: 'acids',
  4588006: 'bathroom',
};

/** The app's own drawings, found and changed as the photos of Pexels are. */
export function createStockPhotos(): Service['handle'] {
  async function handle(request: ServerRequest): Promise<ServerAnswer> {
    const [, , kind, ...path] = request.path.split('/');
    const query = new URLSearchParams(request.query);
    if (kind === 'photos') return photoFile(Number(path[0]), query, request.sender);
    if (!request.headers.authorization) throw new HttpError(401, 'Unauthorized');
    if (kind === 'v1' && path[0] === 'search') return asJson(searchPhotos(query), request);
    if (kind === 'videos' && path[0] === 'videos') return asJson(describeVideo(path[1] ?? ''), request);
    throw new HttpError(404, 'Not Found');
  }
  return withOwnErrors(handle, ({ status, message }) => ({
    status,
    code: STATUS_CODES[status],
    error: message,
  }));
}

async function photoFile(id: number, parameters: URLSearchParams, sender: string): Promise<ServerAnswer> {
  const scene = sceneNames[id - 1] ?? namedPhotos[id];
  if (!scene) throw new HttpError(404, 'Not Found');
  const headers = { 'content-type': 'image/jpeg', 'cache-control': 'public, max-age=86400' };
  return { status: 200, headers, body: await renderPhoto(scene, parameters, sender) };
}

function searchPhotos(query: URLSearchParams): object {
  const wanted = query.get('query')?.trim();
  if (!wanted) throw new HttpError(400, 'The parameter query is missing');
  if (wanted.length > longestSearch)
    throw new HttpError(400, `The parameter query has more than ${longestSearch} characters`);
  const page = Math.max(1, Number(query.get('page')) || 1);
  const perPage = Math.min(80, Math.max(1, Number(query.get('per_page')) || 15));
  const found = rankScenes(wanted);
  return {
    page,
    per_page: perPage,
    total_results: found.length,
    photos: found.slice((page - 1) * perPage, page * perPage).map((scene) => describePhoto(scene)),
  };
}

/** Scenes that a word names come first, the others in an order of their own for each search. */
function rankScenes(text: string): string[] {
  const words = wordsOf(text);
  const random = seededRandom(`photos of ${text}`);
  return sceneNames
    .map((scene) => {
      const fits = words.filter((word) => scene.split('-').includes(word) || topics[word] === scene).length;
      return { scene, rank: fits + random.next() };
    })
    .sort((one, other) => other.rank - one.rank)
    .map(({ scene }) => scene);
}

function describePhoto(scene: string): object {
  const id = sceneNames.indexOf(scene) + 1;
  const file = `/stock-photos/photos/${id}/pexels-photo-${id}.jpeg`;
  return {
    id,
    width: fullWidth,
    height: fullHeight,
    url: file,
    photographer: 'Velora',
    alt: `A drawing: ${scene.replaceAll('-', ' ')}`,
    src: Object.fromEntries(
      Object.entries(renditions).map(([name, size]) => [
        name,
        size ? `${file}?auto=compress&cs=tinysrgb${size}` : file,
      ]),
    ),
  };
}

function describeVideo(id: string): object {
  if (!/^\d{1,9}$/.test(id)) throw new HttpError(404, 'Not Found');
  const number = (Number(id) % sceneNames.length) + 1;
  return {
    id: Number(id),
    width: 640,
    height: 360,
    duration: 8,
    image: `/stock-photos/photos/${number}/pexels-photo-${number}.jpeg?auto=compress`,
    user: { name: 'Velora' },
    video_files: [
      {
        id: 1,
        quality: 'sd',
        file_type: 'video/webm',
        width: 640,
        height: 360,
        link: `/video/${id}/medium.mp4`,
      },
    ],
  };
}

/** JSON with absolute addresses of pictures: the app may be a page of another server, or run on a phone. */
function asJson(body: object, request: ServerRequest): ServerAnswer {
  return {
    status: 200,
    headers: { 'content-type': 'application/json' },
    body: absolutePictures(JSON.stringify(body), request),
  };
}
