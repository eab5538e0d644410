import { HttpError } from '../../frame/service';
import type { Viewer } from '../query/filterSql';
import type { Actions } from './action';

/** Includes the running one. The app itself sends its photos one after another. */
const mostWaiting = 10;

const lines = new Map<Viewer, Set<Promise<unknown>>>();

async function takeTurn<Result>(viewer: Viewer, work: () => Result): Promise<Awaited<Result>> {
  const line = lines.get(viewer) ?? new Set();
  if (line.size >= mostWaiting) throw new HttpError(429, 'Too many of your photos are waiting already');
  const turn = Promise.allSettled(line).then(work);
  lines.set(viewer, line.add(turn));
  try {
    return await turn;
  } finally {
    line.delete(turn);
    if (line.size === 0) lines.delete(viewer);
  }
}

/**
 * All photos share a few worker threads. One user's requests are queued here, so that they take only one place there.
 */
export const onePerAccount = (actions: Actions): Actions =>
  Object.fromEntries(
    Object.entries(actions).map(([path, action]) => [
      path,
      (call) => takeTurn(call.viewer, () => action(call)),
    ]),
  );
