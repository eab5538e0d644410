import { rmSync } from 'node:fs';

import { shapes } from '../collections/shape';
import { readRow, type ContentStore } from '../contentStore';
import { sql } from '../query/sql';
import { uploadPath } from '../uploads/uploads';
import { removeRecords } from '../write/writeRecords';

/** The user was promised that nothing of theirs stays. */
export function eraseAccount(store: ContentStore, dataDir: string, accountId: number) {
  const pictures = store
    .rows('files', sql('WHERE t.owner = ?', accountId))
    .map((row) => String(readRow(row).hash));
  store.transaction(() => {
    for (const shape of shapes.values()) {
      if (shape.access === 'catalogue') continue;
      removeRecords(store, shape, store.rows(shape.name, sql('WHERE t.owner = ?', accountId)));
    }
    store.remove('users', [accountId]);
  });
  for (const picture of pictures) rmSync(uploadPath(dataDir, picture), { force: true });
}
