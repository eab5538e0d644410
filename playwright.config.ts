import { defineConfig } from '@playwright/test';

import { patience } from './e2e/support/patience';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  globalSetup: './e2e/support/prepareJourneys.ts',
  fullyParallel: true,
  // More than the default of half the processors, because pages wait a lot.
  workers: 8,
  timeout: 12 * patience,
  outputDir: 'dist/journeys',
  use: {
    actionTimeout: patience,
    navigationTimeout: patience,
    screenshot: 'only-on-failure',
    // Screenshots of every moment would take as long as the journeys themselves.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
