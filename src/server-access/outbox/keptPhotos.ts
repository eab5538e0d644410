import { documents } from '@/platform/files/documents';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { inBackground } from '@/platform/crash-reports/inBackground';

import { changeEntry, entryOf, idOf, type Entry } from './entries';

/** The address of a new photo is only valid until the page or app is closed, so the outbox stores a copy. */
const pathOf = (entry: Entry, place: number) => `pictures/outbox-${idOf(entry).replace('/', '-')}-${place}`;

const photosOf = ({ content }: Entry): string[] => (content as { photos?: string[] }).photos ?? [];

const copying = new Map<string, Promise<unknown>>();
const taken = new Map<string, string[]>();

export function keepPhotos(entry: Entry): void {
  if (photosOf(entry).length === 0) return;
  const id = idOf(entry);
  taken.set(id, photosOf(entry));
  const copies = photosOf(entry).map((address, place) => documents.copy(address, pathOf(entry, place)));
  const work = Promise.all(copies).finally(() => copying.delete(id));
  copying.set(id, work);
  inBackground(work, 'A photo is kept for this run only');
}

/** Resolves when the copies are stored or have failed; undefined when nothing is being copied. */
export const photosKept = (entry: Entry): Promise<unknown> | undefined =>
  copying.get(idOf(entry))?.catch(() => undefined);

/** The entry's content with the photos' current addresses. */
export async function withPhotos<Content>(entry: Entry<Content>): Promise<Content> {
  if (photosOf(entry).length === 0) return entry.content;
  await photosKept(entry);
  const addresses = photosOf(entry).map(
    async (address, place) =>
      (await documents.addressOf(pathOf(entry, place)).catch(() => undefined)) ?? address,
  );
  const content = { ...entry.content, photos: await Promise.all(addresses) };
  if (entryOf(entry.kind, entry.key)?.since === entry.since) changeEntry(entry, { content });
  return content;
}

export function dropPhotos(entry: Entry): void {
  const id = idOf(entry);
  const removals = [
    ...photosOf(entry).map((_, place) => documents.remove(pathOf(entry, place))),
    ...(taken.get(id) ?? []).map(pictureCopies.removeFile),
  ];
  taken.delete(id);
  inBackground(Promise.all(removals), 'A copy of a photo stays on the device');
}
