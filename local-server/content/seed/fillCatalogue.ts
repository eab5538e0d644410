import { lastImportedId, type ContentStore, type ImportedRecord } from '../contentStore';
import { sql } from '../query/sql';
import { writeRules } from '../write/writeRules';

/** The records that come with the server, by collection. */
export interface Catalogue {
  version: string;
  create(): Record<string, readonly ImportedRecord[]>;
}

/** A data folder takes the catalogue over when its version is new to it; what users added to the old one stays. */
export function fillCatalogue(store: ContentStore, { version, create }: Catalogue) {
  store.once('catalogue', version, () => {
    for (const [collection, records] of Object.entries(create())) store.importRecords(collection, records);

    for (const collection of ['product-reviews', 'log-quizzes']) {
      const rows = store.rows(collection, sql('WHERE t.owner <> 0'));
      for (const row of rows) writeRules[collection]?.after?.(store, row, undefined);
    }
    // Posts come without counts: all reactions are counted here, also those of invented users.
    for (const row of store.rows('user-saved-contents', sql('')))
      writeRules['user-saved-contents']?.after?.(store, row, undefined);
    const linkedByUsers = `SELECT u.data ->> 'ean' FROM eans u WHERE u.id > ?1`;
    const outdated = store.rows(
      'eans',
      sql(`WHERE t.id <= ?1 AND t.data ->> 'ean' IN (${linkedByUsers})`, lastImportedId),
    );
    store.remove(
      'eans',
      outdated.map(({ id }) => id),
    );
  });
}
