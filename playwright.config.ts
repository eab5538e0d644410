import { defineConfig } from '@playwright/test';

/** Whoever waits longer than this in front of a screen has given up. PATIENCE gives a busy machine more seconds. */
const patience = Number(process.env.PATIENCE ?? 10) * 1000;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  globalSetup: './e2e/support/prepareJourneys.ts',
  fullyParallel: true,
  // More than half of the processors: pages wait a lot.
  workers: 8,
  timeout: 12 * patience,
  outputDir: 'dist/journeys',
  use: {
    actionTimeout: patience,
    navigationTimeout: patience,
    screenshot: 'only-on-failure',
    // Its pictures of every moment would cost as much as the journeys themselves.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
