import { statfs } from 'node:fs/promises';

/** Bytes that pictures leave free on the disk: if it were full, nobody could save records any more. */
const leftForRecords = 500 * 1024 * 1024;

/** A small disk keeps a twentieth free. Some file systems know no size and say 0 of 0: they are never full. */
export async function hasRoomForPictures(dataDir: string): Promise<boolean> {
  const { blocks, bavail, bsize } = await statfs(dataDir);
  return bavail * bsize >= Math.min(leftForRecords, (blocks * bsize) / 20);
}
