import { setImmediate as nextRound } from 'node:timers/promises';

/**
 * Keeps one client from blocking all others with many requests at once: in each round of the event loop, one request of
 * a sender begins. Whoever sends one alone doesn't wait.
 */
export function takeTurns() {
  const lines = new Map<string, Promise<void>>();
  return (sender: string): Promise<void> => {
    const turn = lines.get(sender) ?? Promise.resolve();
    const next = turn.then(async () => {
      await nextRound();
      if (lines.get(sender) === next) lines.delete(sender);
    });
    lines.set(sender, next);
    return turn;
  };
}
