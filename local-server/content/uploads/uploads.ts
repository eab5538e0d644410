import { randomUUID } from 'node:crypto';
import { createReadStream, existsSync, readdirSync, rmSync } from 'node:fs';
import { mkdir, open, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';

import { readParts } from '../../frame/multipart';
import { hasRoomForPictures } from '../../frame/roomForPictures';
import { HttpError, type ServerAnswer, type ServerContext, type ServerRequest } from '../../frame/service';
import { getShape } from '../collections/shape';
import { readRow, type ContentStore } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { present, type ContentRecord } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { limitMet } from '../write/limitMet';
import { ownRow } from '../write/writeRecords';

/** What a picture can be attached to, by the names that the app gives it. */
const submissionReference = 'api::submitted-product.submitted-product';
const userReference = 'plugin::users-permissions.user';

const pictureTypes: readonly { extension: string; mime: string; begins: string }[] = [
  { extension: 'jpg', mime: 'image/jpeg', begins: 'ffd8ff' },
  { extension: 'png', mime: 'image/png', begins: '89504e470d0a1a0a' },
  { extension: 'gif', mime: 'image/gif', begins: '47494638' },
  { extension: 'webp', mime: 'image/webp', begins: '52494646' },
];

/** The most bytes of a user's pictures: two thousand of those that the app makes, with up to 1,600 points a side. */
const mostOfUser = 500 * 1024 * 1024;

/** Takes the pictures of a form, and attaches them to a record of the user when the form names one. */
export async function receiveUploads(
  store: ContentStore,
  context: ServerContext,
  request: ServerRequest,
  viewer: Viewer,
): Promise<ContentRecord[]> {
  const { dataDir } = context;
  const form = await readForm(request);
  if (form.pictures.length === 0) throw new HttpError(400, 'The form holds no file');
  const attach = findTarget(store, form, viewer);
  await mustHaveRoom(store, context, viewer);

  const saved = await Promise.all(form.pictures.map((picture) => savePicture(dataDir, picture)));

  try {
    const files = store.transaction(() => {
      const rows = saved.map((fields) => store.insert('files', viewer, fields));
      if (rows[0]) attach?.(rows[0].id);
      return rows;
    });
    return present(store, getShape('files'), files, plainRecords, viewer);
  } catch (error) {
    for (const { hash } of saved) rmSync(uploadPath(dataDir, hash), { force: true });
    throw error;
  }
}

async function mustHaveRoom(store: ContentStore, context: ServerContext, viewer: Viewer) {
  const sizes = store.rows('files', sql('WHERE t.owner = ?', viewer)).map((row) => Number(readRow(row).size));
  if (sizes.reduce((sum, size) => sum + size, 0) > mostOfUser)
    throw limitMet('records', 'You have as many pictures as Velora can keep.');
  if (!(await hasRoomForPictures(context))) throw new HttpError(507, 'Velora has no room for more pictures.');
}

/** Pictures need no sign-in, because `<img>` sends none; their random names can't be guessed. */
export function servePicture(dataDir: string, path: string): ServerAnswer {
  const [, hash = '', extension = ''] = /^\/uploads\/([\w-]+)\.(\w+)$/.exec(path) ?? [];
  const type = pictureTypes.find((one) => one.extension === extension);
  const file = uploadPath(dataDir, hash);
  if (!type || !hash || !existsSync(file)) throw new HttpError(404, 'Not Found');
  const headers = {
    'content-type': type.mime,
    'cache-control': 'public, max-age=31536000, immutable',
    'x-content-type-options': 'nosniff',
  };
  return { status: 200, headers, body: createReadStream(file) };
}

export function uploadPath(dataDir: string, hash: string): string {
  return join(dataDir, 'uploads', hash);
}

/**
 * Deletes the half-written files that a power cut left behind. Whole pictures stay even if no record names them: an
 * older database may have been restored, or a lost one is still to be.
 */
export function removeHalfPictures(dataDir: string) {
  const folder = join(dataDir, 'uploads');
  if (!existsSync(folder)) return;
  const halves = readdirSync(folder).filter((name) => name.endsWith('.new'));
  for (const name of halves) rmSync(join(folder, name), { force: true });
}

interface Picture {
  name: string;
  bytes: Buffer;
}

interface ReceivedForm {
  pictures: Picture[];
  /** The other parts of the form, which name the record that the pictures belong to. */
  fields: Partial<Record<string, string>>;
}

/** The most parts of a form: the app sends one picture, and four more parts that say where it belongs. */
const mostParts = 10;

async function readForm(request: ServerRequest): Promise<ReceivedForm> {
  const parts = readParts(await request.body(), request.headers['content-type'] ?? '', mostParts);
  const form: ReceivedForm = { pictures: [], fields: {} };
  for (const { head, content } of parts) {
    const [, name = ''] = /[; ]name="([^"]*)"/i.exec(head) ?? [];
    const [, fileName] = /filename="([^"]*)"/i.exec(head) ?? [];
    if (fileName === undefined) form.fields[name] = content.toString('utf8');
    else if (name === 'files') form.pictures.push({ name: fileName, bytes: content });
  }
  return form;
}

/** Finds the record to attach a picture to; refuses somebody else's before anything is stored. */
function findTarget(
  store: ContentStore,
  { fields: { ref: reference, refId, field = '' } }: ReceivedForm,
  viewer: Viewer,
): ((fileId: number) => void) | undefined {
  if (!reference) return undefined;
  const id = Number(refId);
  if (reference === userReference) {
    // Nothing to attach: the app itself writes the picture's address into the profile.
    if (id !== viewer) throw new HttpError(404, 'Not Found');
    return undefined;
  }
  const shape = getShape('submitted-products');
  const member = shape.members.get(field);
  if (reference !== submissionReference || member?.kind !== 'one' || member.to !== 'files') {
    throw new HttpError(400, `No picture can be attached to "${field}" of "${reference}"`);
  }
  ownRow(store, shape, id, viewer);
  return (fileId) => void store.update(shape.name, ownRow(store, shape, id, viewer), { [field]: fileId });
}

/** A picture is written to a temporary file, flushed and renamed, so that no half picture can stay. */
async function savePicture(dataDir: string, { name, bytes }: Picture) {
  const start = bytes.subarray(0, 8).toString('hex');
  const type = pictureTypes.find(({ begins }) => start.startsWith(begins));
  if (!type) throw new HttpError(400, `"${name}" isn't a JPEG, PNG, GIF or WebP picture`);

  const hash = randomUUID();
  const path = uploadPath(dataDir, hash);
  const folder = join(dataDir, 'uploads');
  await mkdir(folder, { recursive: true });
  const file = await open(`${path}.new`, 'w');
  try {
    await file.writeFile(bytes);
    await file.sync();
  } catch (error) {
    // On a full disk, half a picture would take the room that is left.
    await rm(`${path}.new`, { force: true });
    throw error;
  } finally {
    await file.close();
  }
  await rename(`${path}.new`, path);
  await keepNames(folder);
  const url = `/uploads/${hash}.${type.extension}`;
  return {
    name,
    hash,
    url,
    mime: type.mime,
    size: bytes.length,
    formats: { small: { url }, thumbnail: { url } },
  };
}

/** Flushes the folder, or a power cut could undo the renaming. Windows has no such call and needs none. */
async function keepNames(folder: string) {
  if (process.platform === 'win32') return;
  const opened = await open(folder);
  try {
    await opened.sync();
  } finally {
    await opened.close();
  }
}
