import type { Server } from 'node:http';
import { setImmediate as nextRound } from 'node:timers/promises';

/**
 * How long connections are accepted before the next requests begin, in milliseconds. On a busy server new ones never
 * cease to come, and requests with a body, which take a second turn, would wait for ever.
 */
const longestWelcome = 100;

/**
 * Gives the function that waits until all clients who have connected by now are accepted. Node.js accepts one in each
 * round of the event loop: while many slow requests begin, everybody else would wait at the door.
 */
export function acceptAll(server: Server) {
  let accepted = 0;
  let accepting: Promise<void> | undefined;
  server.on('connection', () => (accepted += 1));
  async function accept() {
    const end = performance.now() + longestWelcome;
    while (performance.now() < end) {
      const before = accepted;
      // Two rounds of the event loop: in the rest of the present one, nobody is accepted any more.
      await nextRound();
      await nextRound();
      if (accepted === before) break;
    }
    accepting = undefined;
  }
  return () => (accepting ??= accept());
}

/**
 * Fair queuing: in each round of the event loop, one request of each address begins, so that no client blocks the
 * others. People who share an address take turns by their tokens, which alone would not do: anybody can make some up.
 */
export function takeTurns(nextTurn: () => Promise<void> = nextRound) {
  const lines = new Map<string, Promise<void>>();
  const turnIn = (line: string): Promise<void> => {
    const turn = lines.get(line) ?? Promise.resolve();
    const next = turn.then(async () => {
      await nextTurn();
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
