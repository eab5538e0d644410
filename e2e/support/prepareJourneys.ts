import { execFileSync } from 'node:child_process';

import { findBrowser } from './findBrowser';
import { seedData } from './seedData';

/** All journeys have the same app and browser, and begin with copies of the same data. */
export default async function prepareJourneys() {
  execFileSync(process.execPath, ['scripts/build/gallery.mjs'], { stdio: 'inherit' });
  process.env.WEB_DIR = 'dist/gallery';
  process.env.SEEDED_DATA = await seedData();
  await findBrowser();
}
