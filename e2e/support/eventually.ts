import { setTimeout as wait } from 'node:timers/promises';

import { patience } from './patience';

/** Checks until it holds: what a screen shows at once may reach the server later. */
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
