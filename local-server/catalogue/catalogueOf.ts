import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Catalogue } from '../content/seed/fillCatalogue';
import { firstStart } from '../frame/firstStart';
import type { ServerContext } from '../frame/service';
import { catalogueVersion, createCatalogue } from './createCatalogue';
import { readOwnProducts } from './products/ownProducts';

/** An installation's own products stand in `products.json` in its data folder; without it there are invented ones. */
export function catalogueOf(context: ServerContext): Catalogue {
  const path = join(context.dataDir, 'products.json');
  const list = existsSync(path) ? readFileSync(path, 'utf8') : undefined;
  return {
    version: createHash('sha1')
      .update(catalogueVersion + (list ?? ''))
      .digest('base64url'),
    create: () => createCatalogue(firstStart(context), list === undefined ? undefined : readList(path, list)),
  };
}

function readList(path: string, list: string) {
  try {
    return readOwnProducts(list);
  } catch (error) {
    throw new Error(`${path} can't be used.\n${(error as Error).message}`, { cause: error });
  }
}
