// Puts the settings of the three indexes and the catalogue of the running local server into a search server:
//   SEARCH_ADMIN_KEY=… npm run fill-search -- https://search.example [http://localhost:4310]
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

async function mustSucceed(task) {
  const { status, error } = await task.waitTask({ timeout: 120_000 });
  if (status !== 'succeeded') throw new Error(error?.message ?? `The search server says "${status}".`);
}

for (const [name, declared] of Object.entries(settings)) {
  const index = to.index(name);
  await mustSucceed(index.updateSettings(declared));
  let count = 0;
  for (;;) {
    const { hits } = await from.index(name).search('', { offset: count, limit: documentsAtOnce });
    if (hits.length === 0) break;
    await mustSucceed(index.addDocuments(hits, { primaryKey: 'id' }));
    count += hits.length;
  }
  console.log(`${name}: ${count} documents`);
}
