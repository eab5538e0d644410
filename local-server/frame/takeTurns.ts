import { setImmediate as nextRound } from 'node:timers/promises';

/**
 * Keeps one client from blocking all others with many requests at once: in each round of the event loop, one request of
 * an address begins. Whoever sends one alone doesn't wait. Behind one address may be many people, who take turns by
 * their tokens; these alone don't tell clients apart, since anybody can make some up.
 */
export function takeTurns() {
  const lines = new Map<string, Promise<void>>();
  const turnIn = (line: string): Promise<void> => {
    const turn = lines.get(line) ?? Promise.resolve();
    const next = turn.then(async () => {
      await nextRound();
      if (lines.get(line) === next) lines.delete(line);
    });
    lines.set(line, next);
    return turn;
  };
  return async (address: string, token = ''): Promise<void> => {
    await turnIn(`${address} ${token}`);
    await turnIn(address);
  };
}
