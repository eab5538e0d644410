/** Tasks that wait for the end of the splash screen; undefined while none is shown. */
let waiting: (() => void)[] | undefined;

/** Runs a task once the first screen is shown, which it would otherwise delay. */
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
