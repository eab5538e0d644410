import assert from 'node:assert/strict';

import { test, type BrowserContextOptions, type Page } from '@playwright/test';

import { leaveCodeSlow, newPhone } from './browser';
import { startServer, type ServerProcess } from './serverProcess';

interface Fixtures {
  /** Environment variables for the server, such as SESSION_SECONDS. With them, it runs in a process of its own. */
  serverSettings: Record<string, string> | undefined;
  server: ServerProcess;
  /** Another phone, with a storage of its own. */
  openPhone(options?: BrowserContextOptions): Promise<Page>;
}

leaveCodeSlow();

/**
 * What a user does and sees, on a phone-sized page with a server of its own. When it fails, a picture of every
 * open page and a trace of all that happened lie in dist/journeys.
 */
export const journey = test.extend<Fixtures>({
  serverSettings: [undefined, { option: true }],

  async server({ serverSettings }, provide) {
    const server = await startServer(serverSettings);
    // The message to all users covers the screen after a minute, and on a slow machine any journey can take so long.
    await server.sayNothing();
    await provide(server);
    await server.close();
  },

  async openPhone({ server }, provide, { errors }) {
    const pages: Page[] = [];
    const messages: string[] = [];
    await provide(async (options) => {
      const page = await newPhone({ ...options, baseURL: server.address });
      pages.push(page);
      page.on('pageerror', (error) => messages.push(String(error.stack)));
      page.on('console', (message) => message.type() === 'error' && messages.push(message.text()));
      return page;
    });
    await Promise.all(pages.map((page) => page.context().close()));
    if (errors.length > 0) for (const message of messages) console.error(`In the browser: ${message}`);
    const neverShown = messages.filter((message) =>
      /an iPhone would never show it|Content Security Policy/.test(message),
    );
    assert.deepEqual(neverShown, []);
  },

  page: async ({ openPhone }, provide) => provide(await openPhone()),
});
