import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Page } from '@playwright/test';

import { closeBrowser, newPhone } from '../../e2e/support/browser';
import { signIn } from '../../e2e/support/signIn';
import { openLocalServer } from '../../local-server/localServer';

const webDir = process.env.WEB_DIR ?? 'dist/web';

/** Measures the built app as the demo account sees it, with a server and data of its own. */
export async function onDemoPhone<Row>(
  address: string,
  measure: (page: Page) => Promise<Row[]>,
): Promise<Row[]> {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  const server = await openLocalServer({ port: 0, dataDir, webDir, log: () => undefined });
  try {
    const page = await newPhone({ baseURL: `http://127.0.0.1:${server.port}` });
    await signIn(page, { address });
    return await measure(page);
  } finally {
    await closeBrowser();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
