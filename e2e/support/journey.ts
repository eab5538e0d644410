import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, test } from 'node:test';

import type { BrowserContextOptions, Page } from 'playwright-core';

import { closeBrowser, leaveCodeSlow, newPhone } from './browser';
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

/** Whoever waits longer than this in front of a screen has given up. PATIENCE gives a busy machine more seconds. */
const patience = Number(process.env.PATIENCE ?? 10) * 1000;

const picturesOfFailures = 'dist/journeys';

leaveCodeSlow();
after(closeBrowser);

export interface PlannedJourney {
  name: string;
  /** Longer texts take longer. */
  length: number;
  go(): Promise<void>;
}

let planned: PlannedJourney[] | undefined;

/** From now on, journeys don't start by themselves: they come into this list. */
export const planJourneys = (): PlannedJourney[] => (planned = []);

export const startJourney = ({ name, go }: PlannedJourney) => test(name, { timeout: 12 * patience }, go);

/**
 * What a user does and sees, on a phone-sized page with a server of its own. When it fails, a picture of every
 * open page lies in dist/journeys.
 */
export function journey(
  name: string,
  steps: (journey: Journey) => Promise<void>,
  options: JourneyOptions = {},
) {
  const go = async () => {
    const { server: settings, ...browserOptions } = options;
    const server = await startServer(settings);
    const pages: Page[] = [];
    const messages: string[] = [];

    async function openPhone(phoneOptions: BrowserContextOptions = {}) {
      const page = await newPhone({ ...browserOptions, ...phoneOptions, baseURL: server.address });
      page.context().setDefaultTimeout(patience);
      pages.push(page);
      page.on('pageerror', (error) => messages.push(String(error.stack)));
      page.on('console', (message) => message.type() === 'error' && messages.push(message.text()));
      return page;
    }

    try {
      await steps({ page: await openPhone(), server, openPhone });
      const neverShown = messages.filter((message) =>
        /an iPhone would never show it|Content Security Policy/.test(message),
      );
      assert.deepEqual(neverShown, []);
    } catch (error) {
      mkdirSync(picturesOfFailures, { recursive: true });
      for (const [index, page] of pages.entries()) {
        const path = join(picturesOfFailures, `${name.replace(/\W+/g, '-')}-${index + 1}.png`);
        await page.screenshot({ path }).catch(() => undefined);
        console.error(`Picture of the failure: ${path} (${page.url()})`);
      }
      for (const message of messages) console.error(`In the browser: ${message}`);
      throw error;
    } finally {
      await Promise.all(pages.map((page) => page.context().close()));
      await server.close();
    }
  };
  const one = { name, length: String(steps).length, go };
  if (planned) planned.push(one);
  else void startJourney(one);
}
