import { execFileSync } from 'node:child_process';

import { findBrowser } from './findBrowser';
import { seedData } from './seedData';

/** Builds the app, finds the browser and makes the data once, for all journeys. */
export default async function prepareJourneys() {
  execFileSync(process.execPath, ['scripts/build/gallery.mjs'], { stdio: 'inherit' });
  process.env.WEB_DIR = 'dist/gallery';
  process.env.SEEDED_DATA = await seedData();
  await findBrowser();
}
