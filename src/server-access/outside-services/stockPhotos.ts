import { Platform } from 'react-native';

import { settings } from '@/platform/settings/settings';

import { sendRequest } from '../httpClient';

const settingNames = ['blur', 'h', 'w', 'fit', 'bri', 'con', 'sat', 'sharp', 'q'] as const;

/** How the service changes a photo before it sends it. */
export type StockPhotoSettings = Partial<Record<(typeof settingNames)[number], number | string>>;

export interface StockPhoto {
  url: string;
  author: string;
  id: string;
  width: number;
  height: number;
  alt: string;
}

export interface StockVideo {
  videoUrl: string;
  width: number;
  height: number;
  thumbnailUrl: string;
  userName: string;
}

interface FoundPhoto {
  id: number;
  width: number;
  height: number;
  photographer: string;
  alt?: string | null;
  src: Record<string, string>;
}

interface FoundVideo {
  image: string;
  user: { name: string };
  video_files: { quality: string; link: string; width: number; height: number }[];
}

const pixelRatio = Platform.OS === 'ios' ? 2 : 1;

export function getPexelLink(
  id: number | string,
  { settings: changes }: { settings: StockPhotoSettings },
): string {
  const chosen = settingNames.flatMap((name) => (changes[name] ? [`${name}=${changes[name]}`] : []));
  const parameters = ['auto=compress', 'cs=tinysrgb', `dpr=${pixelRatio}`, ...chosen].join('&');
  return `${settings.stockPhotos.pictures}/photos/${id}/pexels-photo-${id}.jpeg?${parameters}`;
}

async function ask<Body>(path: string): Promise<Body> {
  const { url, key } = settings.stockPhotos;
  return (await sendRequest<Body>({ url: url + path, headers: { Authorization: key } })).data;
}

/** Photos that fit the keywords; none when the service fails, which nobody needs to hear of. */
export async function getRandomPexelPhoto(
  keywords: readonly string[],
  { orientation = 'landscape', perPage = 1, size = 'medium' } = {},
): Promise<StockPhoto[]> {
  const words = keywords.join(', ');
  try {
    const { photos = [] } = await ask<{ photos?: FoundPhoto[] }>(
      `/v1/search?query=${encodeURIComponent(words)}&orientation=${orientation}&per_page=${perPage}`,
    );
    return photos.map(({ id, width, height, photographer, alt, src }) => ({
      url: src[size] ?? '',
      author: photographer,
      id: String(id),
      width,
      height,
      alt: alt || words,
    }));
  } catch (error) {
    console.log(`No photo for "${words}":`, (error as Error).message);
    return [];
  }
}

export async function getPexelVideoLink(id: number | string, quality: string): Promise<StockVideo | null> {
  try {
    const { image, user, video_files } = await ask<FoundVideo>(`/videos/videos/${encodeURIComponent(id)}`);
    const file = video_files.find((one) => one.quality === quality) ?? video_files[0];
    if (!file) return null;
    const { link, width, height } = file;
    return {
      videoUrl: link,
      width,
      height,
      thumbnailUrl: `${image}&dpr=${pixelRatio}&fit=crop&w=${width}&h=${height}`,
      userName: user.name,
    };
  } catch (error) {
    console.log(`No video ${id}:`, (error as Error).message);
    return null;
  }
}
