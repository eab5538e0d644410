import { accountCollections } from './accountCollections';
import { catalogueCollections } from './catalogueCollections';
import type { Collection } from './collection';
import { learningCollections } from './learningCollections';
import { shelfCollections } from './shelfCollections';
import { usageCollections } from './usageCollections';

/** Everything the content server keeps. A field or relation that isn't here is ignored wherever it turns up. */
export const collections: Readonly<Record<string, Collection>> = {
  ...accountCollections,
  ...catalogueCollections,
  ...learningCollections,
  ...shelfCollections,
  ...usageCollections,
};
