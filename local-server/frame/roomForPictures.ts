import { statfs } from 'node:fs/promises';

/** In bytes. On a full disk nobody could save anything any more, so pictures leave some of it to the records. */
const leftForRecords = 500 * 1024 * 1024;

/** Of a small disk, a twentieth is left. Some file systems know no size and say 0 of 0: they are never full. */
export async function hasRoomForPictures(dataDir: string): Promise<boolean> {
  const { blocks, bavail, bsize } = await statfs(dataDir);
  return bavail * bsize >= Math.min(leftForRecords, (blocks * bsize) / 20);
}
