import { setImmediate as nextRound } from 'node:timers/promises';

/**
 * Fair queuing: in each round of the event loop, one request of each address begins, so that no client blocks the
 * others. People who share an address take turns by their tokens, which alone would not do: anybody can make some up.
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
