import { statfs } from 'node:fs/promises';

import type { ServerContext } from './service';

/** Bytes that pictures leave free on the disk: if it were full, nobody could save records any more. */
const leftForRecords = 500 * 1024 * 1024;

/** Whether the log has said that there is no room. It says so once, because the log itself takes room. */
let isTold = false;

/** A small disk keeps a twentieth free. Some file systems know no size and say 0 of 0: they are never full. */
export async function hasRoomForPictures({
  dataDir,
  log,
}: Pick<ServerContext, 'dataDir' | 'log'>): Promise<boolean> {
  const { blocks, bavail, bsize } = await statfs(dataDir);
  const hasRoom = bavail * bsize >= Math.min(leftForRecords, (blocks * bsize) / 20);
  if (!hasRoom && !isTold) {
    log(`The disk is nearly full: ${dataDir} takes no more pictures, so that records can still be saved.`);
  }
  isTold = !hasRoom;
  return hasRoom;
}
