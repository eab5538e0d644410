/**
 * Follows all requests from now on, and the tasks that the app leaves for idle time, in which it sends more. The
 * returned function waits until none is left.
 */
export function followRequests(): () => Promise<void> {
  const open = new Set<Promise<unknown>>();
  const follow = (work: Promise<unknown>) => {
    const ended = work.catch(() => undefined).finally(() => open.delete(ended));
    open.add(ended);
  };
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    const answer = fetch(...request);
    // A request ends with the last byte of its answer: only then the app goes on.
    follow(answer.then((response) => response.clone().text()));
    return answer;
  };
  // Node.js lacks `requestIdleCallback`.
  globalThis.requestIdleCallback = (task) => {
    const turn = new Promise(setImmediate);
    follow(turn.then(() => task({ didTimeout: false, timeRemaining: () => 50 })));
    return 0;
  };
  return async () => {
    while (open.size > 0) {
      await Promise.all(open);
      // Requests that follow from an answer are sent in the same turn of the event loop.
      await new Promise(setImmediate);
    }
  };
}
