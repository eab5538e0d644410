import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { product_catalog_fields_tags, productDetailsFields } from '@/product-knowledge/productFields';

import { analyseIngredients } from '../../local-server/catalogue/analyseIngredients';
import { getShape } from '../../local-server/content/collections/shape';
import { createContentService } from '../../local-server/content/contentService';
import { openTestContent } from '../../local-server/content/openTestContent';
import { createSearchIndexes } from '../../local-server/search/searchIndexes';
import { measure } from './measure';

const productCount = 50_000;
const savedCount = 2000;
const savedAtOnce = 200;

const label =
  'Aqua, Glycerin, Salicylic Acid, Niacinamide, Panthenol, Cetearyl Alcohol, Phenoxyethanol, Citric Acid';

function products() {
  const analysis = Object.entries(analyseIngredients(label, 'gel cleanser', 'gel'));
  const { fields } = getShape('product-filters');
  const product = Object.fromEntries(analysis.filter(([name]) => fields.includes(name)));
  return Array.from({ length: productCount }, (_, index) => ({
    ...product,
    id: index + 1,
    name: `Cleanser ${index}`,
    brand: `Brand ${index % 100}`,
    price_euro: index % 60,
  }));
}

/** The page size with which the app reads saved products. */
const readAtOnce = 300;

const savedProducts = {
  populate: {
    user_saved_products: {
      populate: {
        product_details: { fields: [...productDetailsFields, ...product_catalog_fields_tags] },
        product_scan: { fields: ['id', 'output', 'front_photo', 'name', 'brand'] },
        saved_lists: { fields: ['listName', 'createdAt'] },
      },
      pagination: { limit: readAtOnce },
    },
  },
};

/** Starts the whole server as `npm start` does. The first start also writes the data, so the second one is measured. */
async function startServer(dataDir: string) {
  const begun = performance.now();
  const server = spawn(process.execPath, ['--import', 'tsx', 'local-server/main.ts'], {
    env: { ...process.env, DATA_DIR: dataDir, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await once(server.stdout, 'data');
  const milliseconds = performance.now() - begun;
  const kilobytes = execFileSync('ps', ['-o', 'rss=', '-p', String(server.pid)], { encoding: 'utf8' });
  server.kill();
  await once(server, 'exit');
  return { milliseconds, megabytes: Number(kilobytes) / 1024 };
}

export async function bench() {
  const server = await openTestContent({ 'product-filters': products() });
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  try {
    const user = await server.signIn('collector');
    const list = await user.post('user-saved-lists', { data: { listName: 'shelf' } });
    const saved = Array.from({ length: savedCount }, (_, index) => ({
      product_details: 1 + index * (productCount / savedCount),
      saved_lists: [list.body.data.id],
    }));
    for (let from = 0; from < savedCount; from += savedAtOnce) {
      const data = saved.slice(from, from + savedAtOnce);
      const { status } = await user.post('user-saved-products/bulk-create', { data });
      if (status !== 200) throw new Error(`The products were not saved: ${status}`);
    }

    const context = { dataDir: server.dataDir, now: Date.now, log: console.error };
    const open = () => createContentService(context, { search: createSearchIndexes() }).close?.();
    await startServer(dataDir);
    const { milliseconds, megabytes } = await startServer(dataDir);
    return [
      {
        what: `${readAtOnce} of ${savedCount} saved products with their details`,
        milliseconds: await measure(() => user.get('users/me', savedProducts)),
        atMost: 100,
      },
      { what: 'start of the server with all its data', milliseconds, atMost: 2000 },
      { what: 'memory of the server with all its data', megabytes, atMost: 400 },
      {
        what: `content and search open with ${productCount} products`,
        milliseconds: await measure(open, 3),
        atMost: 2000,
      },
    ];
  } finally {
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
