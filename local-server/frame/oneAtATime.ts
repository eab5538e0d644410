/**
 * A queue for work in Node.js's thread pool. That has four threads, which also read the files that are served: a hundred
 * passwords or photos at once would block them for seconds.
 */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Result | Promise<Result>): Promise<Result> => {
    const turn = last.then(work);
    last = turn.catch(() => undefined);
    return turn;
  };
}
