import { documents } from './documents';
import { hashOf } from './hashOf';

const running = new Map<string, Promise<string>>();

/** One download per address, however many cells of a list ask for it at once. */
function cached(address: string, path: string): Promise<string> {
  const known = running.get(path);
  if (known) return known;
  const copying = copy(address, path).finally(() => running.delete(path));
  running.set(path, copying);
  return copying;
}

async function copy(address: string, path: string): Promise<string> {
  try {
    return (await documents.addressOf(path)) ?? (await documents.download(address, path));
  } catch (error) {
    console.log(`No local copy of ${address}:`, error);
    return address;
  }
}

/** 64 bits: with one 32-bit hash, collisions are likely among some ten thousand pictures. */
function nameOf(address: string): string {
  const [extension = ''] = /\.[a-z0-9]{1,5}$/i.exec(address.split(/[?#]/)[0] ?? '') ?? [];
  return `${hashOf(address)}${hashOf(`#${address}`)}${extension.toLowerCase()}`;
}

/** The address of a copy on this device, made at the first call; without one the given address itself. */
export async function cacheFile(address?: string | null): Promise<string | null> {
  if (!address) return null;
  const whole = address.replace(/\/+$/, '');
  return cached(whole, `pictures/${nameOf(whole)}`);
}

/** Like `cacheFile`, for a video's thumbnail, which is stored under the video's id. */
export async function cacheMuxFile(address?: string | null): Promise<string | null> {
  if (!address) return null;
  const [playbackId, name] = (address.split(/[?#]/)[0] ?? '').split('/').slice(-2);
  return cached(address, `${playbackId}_${name}`);
}

export async function deleteImage(name: string): Promise<void> {
  try {
    await documents.remove(`${hashOf(name)}.jpg`);
  } catch (error) {
    console.log(error);
  }
}
