import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { createIdTokens } from '../../cloud/idTokens';
import { testUser } from '../../cloud/testUser';

/** `KILLS=100 npx jest durability` is the long version. */
const kills = Number(process.env.KILLS) || 3;

const dataDir = mkdtempSync(join(tmpdir(), 'velora-durability-'));
const idTokens = createIdTokens({ dataDir, now: Date.now, log: () => undefined });
let running: ChildProcess | undefined;
afterAll(() => {
  running?.kill('SIGKILL');
  rmSync(dataDir, { recursive: true, force: true });
});

async function start() {
  const server = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'contentProcess.ts'), dataDir], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  running = server;
  const [port] = await once(server.stdout, 'data');
  const url = `http://127.0.0.1:${Number(port)}/api`;
  let authorization = `token ${idTokens.issue(testUser('ana'))}`;
  const ask = async (method: string, path: string, body?: object) => {
    const response = await fetch(`${url}/${path}`, {
      method,
      headers: { authorization },
      body: JSON.stringify(body),
    });
    return response.json();
  };
  const { jwt } = await ask('POST', 'firebase/auth', { data: {} });
  authorization = `Bearer ${jwt}`;
  return { server, ask };
}

test(
  `killed ${kills} times while it writes, the server has lost nothing that it had answered`,
  async () => {
    /** What each note may hold: while a change is on its way, the old text or the new one. */
    const answered = new Map<number, string[]>();
    let bundles = 0;
    for (let kill = 0; kill <= kills; kill += 1) {
      const { server, ask } = await start();
      const { data } = await ask('GET', 'log-routine-notes?pagination[limit]=-1');
      const kept = new Map(data.map(({ id, note }: { id: number; note: string }) => [id, note]));
      for (const [id, notes] of answered) expect(notes).toContain(kept.get(id));
      const { meta } = await ask('GET', 'user-routines-products');
      // Records that were written in one transaction are all there, or none of them.
      expect([meta.total % 5, meta.total >= bundles * 5]).toEqual([0, true]);

      const write = async (writer: number) => {
        for (let number = 0; ; number += 1) {
          const text = `${kill} ${writer} ${number}`;
          const { id } = (await ask('POST', 'log-routine-notes', { data: { note: text } })).data;
          answered.set(id, [text, 'changed']);
          await ask('PUT', `log-routine-notes/${id}`, { data: { note: 'changed' } });
          answered.set(id, ['changed']);
          await ask('POST', 'user-routines-products/bulk-create', { data: [{}, {}, {}, {}, {}] });
          bundles += 1;
        }
      };
      const before = answered.size;
      // Killing the server breaks the connection, which ends each writer.
      const writers = [1, 2, 3, 4].map((writer) => write(writer).catch(() => undefined));
      while (answered.size === before) await wait(5);
      await wait(Math.random() * 100);
      server.kill('SIGKILL');
      await Promise.all(writers);
    }
  },
  30_000 * (kills + 2),
);
