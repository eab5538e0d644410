import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { brandTable } from '../catalogue/brandTable';
import { HttpError, type ServerAnswer, type ServerRequest, type Service } from '../frame/service';
import type { SearchIndexes } from '../search/searchIndexes';
import { drawAvatar } from './avatars';
import { drawCover, drawLogo } from './brandPictures';
import { drawProduct, type PicturedProduct } from './productPictures';
import { drawMissing, drawScene } from './scenes';
import { drawTexture } from './textures';
import { drawTourSlide } from './tours';

const flags = join(dirname(require.resolve('flag-icons/package.json')), 'flags', '4x3');

/** Browsers keep pictures for a day: a product's name may change, and its pack with it. */
const keepSeconds = 86_400;

/** Draws the pictures that records link to, anew for each request. */
export function createPictureService(search: SearchIndexes): Service {
  const products = search['product-filter'];
  const drawBrand = (id: string, use: string | undefined): string | undefined => {
    const brand = brandTable.find((entry) => String(entry.id) === id);
    if (!brand || use === undefined) return brand && drawLogo(brand);
    if (use !== 'cover') return undefined;
    const filter = `brand = "${brand.name}"`;
    const { hits } = products.search({
      text: '',
      filter,
      sort: ['number_of_reviews:desc'],
      offset: 0,
      limit: 5,
    });
    return drawCover(brand, hits as unknown as PicturedProduct[]);
  };

  const draw = async (kind: string, name: string, use: string | undefined): Promise<string | undefined> => {
    switch (kind) {
      case 'products': {
        const product = products.document(Number(name)) as PicturedProduct | undefined;
        return product && use ? drawProduct(product, use) : undefined;
      }
      case 'brands':
        return drawBrand(name, use);
      case 'scenes':
        return use ? undefined : drawScene(name);
      case 'tours':
        return use ? undefined : drawTourSlide(name);
      case 'textures':
        return use ? undefined : drawTexture(name);
      case 'avatars':
        return use ? undefined : drawAvatar(name);
      case 'flags':
        return use ? undefined : readFlag(name);
      case 'missing':
        return name ? undefined : drawMissing();
      default:
        return undefined;
    }
  };

  return {
    name: 'pictures',
    async handle(request): Promise<ServerAnswer | undefined> {
      const [, root, ...path] = request.path.split('/').map(decode);
      if (root !== 'pictures') return undefined;
      const [kind = '', name = '', use] = path.map((part) => part.replace(/\.(svg|png)$/, ''));
      const isRead = (request.method === 'GET' || request.method === 'HEAD') && path.length <= 3;
      const content = isRead ? await draw(kind, name, use) : undefined;
      if (!content) throw new HttpError(404, 'There is no such picture');
      return answer(request, content);
    },
  };
}

function readFlag(name: string): string | undefined {
  const file = join(flags, `${name}.svg`);
  return /^[a-z]{2}$/.test(name) && existsSync(file) ? readFileSync(file, 'utf8') : undefined;
}

function answer(request: ServerRequest, content: string): ServerAnswer {
  const etag = `"${createHash('sha1').update(content).digest('base64url')}"`;
  const headers = {
    etag,
    'cache-control': `public, max-age=${keepSeconds}`,
    'content-type': 'image/svg+xml',
  };
  return request.headers['if-none-match'] === etag
    ? { status: 304, headers }
    : { status: 200, headers, body: content };
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return '';
  }
}
