import { readFile } from 'node:fs/promises';

import { hashPassword } from './passwords';

test('files are served while a crowd signs up', async () => {
  const crowd = Array.from({ length: 40 }, () => hashPassword('secret'));
  const half = Promise.all(crowd.slice(0, 20)).then(() => 'half of the crowd');
  const first = await Promise.race([half, readFile(__filename).then(() => 'the file')]);
  await Promise.all(crowd);
  expect(first).toBe('the file');
});
