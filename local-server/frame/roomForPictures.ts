import { statfs } from 'node:fs/promises';

/** In bytes. On a full disk nobody could save anything any more, so pictures leave some of it to the records. */
const leftForRecords = 500 * 1024 * 1024;

export async function hasRoomForPictures(dataDir: string): Promise<boolean> {
  const { blocks, bavail, bsize } = await statfs(dataDir);
  // File systems without a size, such as some in memory or in a network, have 0 blocks.
  return blocks === 0 || bavail * bsize >= leftForRecords;
}
