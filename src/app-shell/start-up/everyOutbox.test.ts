import { readdirSync, readFileSync } from 'node:fs';

/** The kinds of the outboxes that have been created. */
const created = new Set<string>();
jest.mock('@/server-access/outbox/createOutbox', () => ({
  createOutbox: ({ kind }: { kind: string }) => created.add(kind),
}));

test('what waits in any outbox is sent after a restart, because a start-up says where its kind is made', async () => {
  const { featureStartUps } = await import('./featureStartUps');
  const declared = featureStartUps.flatMap(({ outgoing }) => Object.entries(outgoing ?? {}));
  const kinds = declared.map(([kind]) => kind).sort();
  for (const [, { load }] of declared) await load();
  expect([...created].sort()).toEqual(kinds);

  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((name) => /(?<!\.test)\.tsx?$/.test(name)))
    if (/= createOutbox[<(]/.test(readFileSync(`src/${file}`, 'utf8'))) await import(`@/${file}`);
  expect([...created].sort()).toEqual(kinds);
});
