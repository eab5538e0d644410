import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { getShape } from '../collections/shape';
import { openContentStore } from '../contentStore';
import { createRecord, removeRecords } from './writeRecords';

test('who deletes submissions has no room for more products by that', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-submissions-'));
  const store = openContentStore({ dataDir, now: Date.now, log: () => undefined });
  const submissions = getShape('submitted-products');
  const { id: user } = store.insert('users', 0, { uid: 'ana' });
  const addAndDelete = (name: string) => {
    const given = { name, brand: 'Ana', ingredients: 'Aqua, Glycerin', add_automatically: true };
    removeRecords(store, submissions, [createRecord(store, submissions, given, user)]);
  };
  store.transaction(() => {
    for (let made = 0; made < 500; made += 1) addAndDelete(`Gel ${made}`);
  });
  expect(() => addAndDelete('Gel 500')).toThrow('as many of these');
  store.close();
  rmSync(dataDir, { recursive: true });
});
