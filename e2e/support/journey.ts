import assert from 'node:assert/strict';

import { test } from '@playwright/test';
import type { BrowserContextOptions, Page } from 'playwright-core';

import { leaveCodeSlow, newPhone } from './browser';
import { startServer, type ServerProcess } from './serverProcess';

export interface Journey {
  page: Page;
  server: ServerProcess;
  /** Another phone, with a storage of its own. */
  openPhone(options?: BrowserContextOptions): Promise<Page>;
}

export interface JourneyOptions extends BrowserContextOptions {
  /** Settings of the server, such as CLOUD_HIDES_ACCOUNTS or SESSION_SECONDS. */
  server?: Record<string, string>;
}

leaveCodeSlow();

/**
 * What a user does and sees, on a phone-sized page with a server of its own. When it fails, a picture of every
 * open page and a trace of all that happened lie in dist/journeys.
 */
export function journey(
  name: string,
  steps: (journey: Journey) => Promise<void>,
  { server: settings, ...browserOptions }: JourneyOptions = {},
) {
  test(name, async () => {
    const server = await startServer(settings);
    const pages: Page[] = [];
    const messages: string[] = [];

    async function openPhone(phoneOptions: BrowserContextOptions = {}) {
      const page = await newPhone({ ...browserOptions, ...phoneOptions, baseURL: server.address });
      pages.push(page);
      page.on('pageerror', (error) => messages.push(String(error.stack)));
      page.on('console', (message) => message.type() === 'error' && messages.push(message.text()));
      return page;
    }

    try {
      // On a slow machine any journey can last the minute after which it covers the screen.
      await server.sayNothing();
      await steps({ page: await openPhone(), server, openPhone });
      const neverShown = messages.filter((message) =>
        /an iPhone would never show it|Content Security Policy/.test(message),
      );
      assert.deepEqual(neverShown, []);
    } catch (error) {
      for (const message of messages) console.error(`In the browser: ${message}`);
      throw error;
    } finally {
      await Promise.all(pages.map((page) => page.context().close()));
      await server.close();
    }
  });
}
