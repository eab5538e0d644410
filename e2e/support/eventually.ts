import { setTimeout as wait } from 'node:timers/promises';

/** Checks until it holds: what a screen shows at once may reach the server later. */
export async function eventually(check: () => Promise<void>, milliseconds = 10_000) {
  const end = Date.now() + milliseconds;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
    await wait(50);
  }
}
