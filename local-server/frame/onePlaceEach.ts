import { HttpError } from './service';

/**
 * Photos and places share a few worker threads. What one user wants of them is queued here, so that it takes only one place
 * there. `mostWaiting` includes the running one.
 */
export function onePlaceEach<User>(mostWaiting: number) {
  const lines = new Map<User, Set<Promise<unknown>>>();
  return async <Result>(user: User, work: () => Result): Promise<Awaited<Result>> => {
    const line = lines.get(user) ?? new Set();
    if (line.size >= mostWaiting) throw new HttpError(429, 'Too many of your requests are waiting already');
    const turn = Promise.allSettled(line).then(work);
    lines.set(user, line.add(turn));
    try {
      return await turn;
    } finally {
      line.delete(turn);
      if (line.size === 0) lines.delete(user);
    }
  };
}
