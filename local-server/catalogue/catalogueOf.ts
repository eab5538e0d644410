import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Catalogue } from '../content/seed/fillCatalogue';
import { firstStart } from '../frame/firstStart';
import type { ServerContext } from '../frame/service';
import { catalogueVersion, createCatalogue } from './createCatalogue';
import { readOwnProducts } from './products/ownProducts';

/**
 * Demo content that would be untrue on a public server: the message that no data leaves this computer, and invented
 * reactions to posts.
 */
const forTrying = { 'global-messages': [], 'user-saved-contents': [] };

/**
 * The catalogue of this installation: its own products from `products.json` in the data folder, or invented ones
 * without that file.
 */
export function catalogueOf(context: ServerContext, isReal: boolean): Catalogue {
  const path = join(context.dataDir, 'products.json');
  const list = existsSync(path) ? readFileSync(path, 'utf8') : undefined;
  return {
    version: createHash('sha1')
      .update(catalogueVersion + (list ?? ''))
      .digest('base64url'),
    create: () => ({
      ...createCatalogue(
        firstStart(context),
        list === undefined ? undefined : readList(path, list, context.log),
      ),
      ...(isReal && forTrying),
    }),
  };
}

function readList(path: string, list: string, log: ServerContext['log']) {
  try {
    return readOwnProducts(list, (line) => log(`${path}: ${line}`));
  } catch (error) {
    throw new Error(`${path} can't be used.\n${(error as Error).message}`, { cause: error });
  }
}
