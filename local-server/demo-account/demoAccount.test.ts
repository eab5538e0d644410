import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { createCatalogue } from '../catalogue/createCatalogue';
import { createCloudServices } from '../cloud/cloudService';
import { openDocumentStore } from '../cloud/documents/documentStore';
import { numberOf, readField, type DocumentFields } from '../cloud/documents/documentValue';
import { openContentStore, readRow } from '../content/contentStore';
import { sql } from '../content/query/sql';
import { fillCatalogue } from '../content/seed/fillCatalogue';
import { openDatabase } from '../frame/database';
import { seedDemoAccount } from './seedDemoAccount';

const dataDir = mkdtempSync(join(tmpdir(), 'velora-demo-'));
const firstStart = new Date(2026, 2, 31, 23, 59, 59).getTime();
const context = { dataDir, now: () => firstStart, log: () => undefined };
const store = openContentStore(context);
afterAll(() => {
  store.close();
  rmSync(dataDir, { recursive: true });
});

const all = (collection: string) => store.rows(collection, sql('WHERE t.owner <> 0')).map(readRow);

async function dailyStatistics() {
  // Midnight passes between the seeding of the cloud and of the content server, and both must still tell of the same
  // days.
  const { services } = await createCloudServices({ ...context, now: () => firstStart + 5000 });
  for (const service of services) service.close?.();
  const database = openDatabase(context, 'cloud', '');
  const documents = openDocumentStore(database).listCollection('routine_journal/demo-user/daily_stats');
  database.close();
  return new Map(documents.map(({ path, fields }) => [path.split('/').at(-1)!, fields]));
}

test('the daily statistics say what the logs of three months say, and the streak is unbroken up to yesterday', async () => {
  fillCatalogue(store, { version: '1', create: createCatalogue });
  seedDemoAccount(store, context);
  const statistics = await dailyStatistics();
  expect(statistics.size).toBeGreaterThan(80);

  const countOf = (collection: string, date: string) =>
    all(collection).filter(({ log_date }) => log_date === date).length;
  const logs = new Map(all('log-tracker-routines').map((log) => [log.log_date as string, log]));
  const read = (fields: DocumentFields, ...path: string[]) => numberOf(readField(fields, path)!);
  for (const [date, fields] of statistics) {
    const { amList, pmList } = logs.get(date)!.routine_log as Record<string, Record<string, boolean>>;
    for (const [half, list] of Object.entries({ am: amList!, pm: pmList! })) {
      const marks = Object.values(list);
      expect([date, half, read(fields, half, 'total'), read(fields, half, 'used')]).toEqual([
        date,
        half,
        marks.length,
        marks.filter(Boolean).length,
      ]);
    }
    expect(['skin_ratings', 'moods', 'notes'].map((name) => read(fields, name))).toEqual(
      ['log-skin-ratings', 'log-mood-ratings', 'log-routine-notes'].map((name) => countOf(name, date)),
    );
  }
  const lastDays = [...statistics].slice(-12);
  expect(lastDays.at(-1)![0]).toBe('2026-03-30');
  expect(lastDays.every(([, fields]) => fields.routine_done?.booleanValue)).toBe(true);
});
