import { setImmediate as nextRound } from 'node:timers/promises';

/**
 * One request of a sender begins in each round of the event loop: whoever sends many at once lets those of others
 * through in between.
 */
export function takeTurns() {
  const lines = new Map<string, Promise<void>>();
  return async (sender: string): Promise<void> => {
    const turn = (lines.get(sender) ?? Promise.resolve()).then(() => nextRound());
    lines.set(sender, turn);
    await turn;
    if (lines.get(sender) === turn) lines.delete(sender);
  };
}
