/** What waits until the splash has given way; undefined while there is none. */
let waiting: (() => void)[] | undefined;

/** Runs a task once the first screen stands: before, it would only hold that up. */
export function afterSplash(task: () => void): void {
  if (waiting) waiting.push(task);
  else task();
}

export function splashIsUp(): void {
  waiting ??= [];
}

export function splashIsGone(): void {
  const tasks = waiting ?? [];
  waiting = undefined;
  for (const task of tasks) task();
}
