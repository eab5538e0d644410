import { rmSync } from 'node:fs';
import { setImmediate as nextRound } from 'node:timers/promises';

import { shapes } from '../collections/shape';
import { readRow, type ContentStore } from '../contentStore';
import { sql } from '../query/sql';
import { uploadPath } from '../uploads/uploads';
import { removeRecords } from '../write/writeRecords';

const ownShapes = [...shapes.values()].filter(({ access }) => access !== 'catalogue');

/** How many records are deleted in one transaction. */
const recordsAtOnce = 200;

/** Deletes everything that belongs to a user: the app promises that nothing stays. */
export async function eraseAccount(store: ContentStore, dataDir: string, accountId: number) {
  // Deleted in batches: thousands of records at once would block the event loop. The account goes last, so that its
  // user can ask again when the server stops in between.
  for (const shape of ownShapes.filter(({ name }) => name !== 'files')) {
    let rows;
    do {
      rows = store.rows(shape.name, sql('WHERE t.owner = ? LIMIT ?', accountId, recordsAtOnce));
      removeRecords(store, shape, rows);
      await nextRound();
    } while (rows.length > 0);
  }

  const pictures = store
    .rows('files', sql('WHERE t.owner = ?', accountId))
    .map((row) => String(readRow(row).hash));
  // Before the records: if the server stops in between, the user can ask again, and no picture is left without an owner.
  for (const picture of pictures) rmSync(uploadPath(dataDir, picture), { force: true });
  store.transaction(() => {
    // Deletes the records that were written while the batches were being deleted.
    for (const shape of ownShapes)
      removeRecords(store, shape, store.rows(shape.name, sql('WHERE t.owner = ?', accountId)));
    store.remove('users', [accountId]);
  });
}
