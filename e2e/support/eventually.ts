import { setTimeout as wait } from 'node:timers/promises';

import { patience } from './patience';

/** Repeats a check until it succeeds: the server may get a change later than the screen shows it. */
export async function eventually(check: () => Promise<void>) {
  const end = Date.now() + patience;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
    await wait(50);
  }
}
