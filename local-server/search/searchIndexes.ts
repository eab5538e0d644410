import { SearchIndex, type IndexSettings } from './searchIndex';
import settings from './searchSettings.json';

const declared = (name: keyof typeof settings): IndexSettings => readSettings(settings[name]);

/** Reads the settings of a Meilisearch index; the local search needs only some of them. */
export function readSettings(given: {
  searchableAttributes: readonly string[];
  filterableAttributes: readonly string[];
  sortableAttributes: readonly string[];
  synonyms?: IndexSettings['synonyms'];
}): IndexSettings {
  return {
    searchable: given.searchableAttributes,
    filterable: given.filterableAttributes,
    sortable: given.sortableAttributes,
    synonyms: given.synonyms,
  };
}

/** The three indexes that the app asks. Whoever writes a product, a brand or a barcode puts it here as well. */
export function createSearchIndexes() {
  const products = new SearchIndex(declared('product-filter'));
  return {
    'product-filter': products,
    brand: new SearchIndex(declared('brand')),
    ean: new SearchIndex({
      ...declared('ean'),
      exactly: 'ean',
      // The index keeps the product's id only, so a barcode always shows the product as it is now.
      complete({ product_details: productId, ...document }) {
        const product = typeof productId === 'number' ? products.document(productId) : undefined;
        return product ? { ...document, product_details: product } : document;
      },
    }),
  };
}

export type SearchIndexes = ReturnType<typeof createSearchIndexes>;
