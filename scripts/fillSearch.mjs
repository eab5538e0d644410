// Puts the settings of the three indexes and the catalogue of the running local server into a search server:
//   SEARCH_ADMIN_KEY=… EXPO_PUBLIC_SERVER_URL=https://… npm run fill-search -- https://search.example [http://localhost:4310]
import { readFileSync } from 'node:fs';

import { Meilisearch } from 'meilisearch';

const [target, source = 'http://localhost:4310'] = process.argv.slice(2);
const key = process.env.SEARCH_ADMIN_KEY;
if (!target || !key) {
  console.error('Usage: SEARCH_ADMIN_KEY=… npm run fill-search -- ADDRESS [ADDRESS OF THE LOCAL SERVER]');
  process.exit(1);
}

const file = new URL('../local-server/search/searchSettings.json', import.meta.url);
const settings = JSON.parse(readFileSync(file, 'utf8'));
const from = new Meilisearch({
  host: `${source}/search`,
  apiKey: process.env.SEARCH_KEY ?? 'local-search-key',
});
const to = new Meilisearch({ host: target, apiKey: key });
const documentsAtOnce = 400;

const local = new URL(source).origin;
const pictures = process.env.EXPO_PUBLIC_SERVER_URL?.replace(/\/$/, '') ?? local;

/** Replaces the local server's address in those of pictures and pages, because real users' phones can't reach it. */
const atHome = (documents) => JSON.parse(JSON.stringify(documents).replaceAll(`${local}/`, `${pictures}/`));

async function mustSucceed(task) {
  const { status, error } = await task.waitTask({ timeout: 120_000 });
  if (status !== 'succeeded') throw new Error(error?.message ?? `The search server says "${status}".`);
}

async function fill(name) {
  const index = to.index(name);
  await mustSucceed(index.updateSettings(settings[name]));
  let count = 0;
  for (;;) {
    const { hits } = await from.index(name).search('', { offset: count, limit: documentsAtOnce });
    if (hits.length === 0) break;
    await mustSucceed(index.addDocuments(atHome(hits), { primaryKey: 'id' }));
    count += hits.length;
  }
  console.log(`${name}: ${count} documents`);
}

try {
  for (const name of Object.keys(settings)) await fill(name);
  console.log(`Pictures and pages are looked for at ${pictures} (EXPO_PUBLIC_SERVER_URL).`);
} catch (error) {
  console.error(`The search server isn't filled: ${error.message}`);
  process.exit(1);
}
