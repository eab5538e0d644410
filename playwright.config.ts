import { defineConfig } from '@playwright/test';

import { patience } from './e2e/support/patience';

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
