import { useQuery } from '@tanstack/react-query';

import { settings } from '@/platform/settings/settings';
import { webHost } from '@/platform/web-pages/webAddress';
import type { ContentPost } from '@/server-access/endpoints/content';
import { getRandomPexelPhoto } from '@/server-access/outside-services/stockPhotos';

export interface ImageUrlMatch {
  url: string;
  /** The picture's file extension, or "pexels" for a stock photo. */
  type: string;
  isQueryString: boolean;
}

/** In Markdown, a bracket follows a picture's address, which the pattern includes by mistake. */
const withoutBracket = (address: string) =>
  address.endsWith(')') && !address.includes('(') ? address.slice(0, -1) : address;

/** The address of the first picture in a text. */
export function findFirstImageUrl(text: string | null | undefined): ImageUrlMatch | null {
  if (!text) return null;
  const file = /https?:\/\/\S*\.(jpg|jpeg|png|gif|webp|bmp|svg)(\?\S*)?/i.exec(text);
  if (file) {
    const [url, type = '', query] = file;
    return { url: withoutBracket(url), type, isQueryString: query !== undefined };
  }
  const photo = [...text.matchAll(/https?:\/\/\S+\/photos\/\S*/gi)]
    .map(([address]) => withoutBracket(address))
    .find((address) => webHost(address) === webHost(settings.stockPhotos.pictures));
  return photo ? { url: photo, type: 'pexels', isQueryString: photo.includes('?') } : null;
}

/** A post's own picture, or the first one in its text; undefined if it has neither. */
export function ownPicture({ main_img, richtext }: ContentPost): string | null | undefined {
  if (typeof main_img === 'string') return main_img;
  if (main_img) return main_img.formats?.small?.url ?? null;
  return findFirstImageUrl(richtext)?.url;
}

/**
 * A stock photo for a post without a picture. It is fetched once per app start, because the service is limited, and
 * posts are recognised by their picture.
 */
export const useStockPhoto = ({ id, title, richtext }: ContentPost): string | null | undefined =>
  useQuery({
    queryKey: ['postPhoto', id],
    queryFn: async () => {
      const [photo] = await getRandomPexelPhoto(richtext ? ['background', 'beauty', title] : ['sun']);
      return photo?.url ?? null;
    },
  }).data;
