import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { SeenRequest, TestSwitch } from '../../local-server/frame/testSwitches';
import { seedData } from './seedData';
import { spawnServer } from './spawnServer';

export type ServerProcess = Awaited<ReturnType<typeof startServer>>;

/** The local server as its users start it, on a free port and with a data folder of its own. */
export async function startServer(settings: Record<string, string> = {}) {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-journey-'));
  cpSync(await seedData(), dataDir, { recursive: true });
  let port = '0';
  let address = '';
  let process: ChildProcess | undefined;

  async function start() {
    const started = await spawnServer({ ...settings, PORT: port, DATA_DIR: dataDir });
    ({ address, port, server: process } = started);
  }

  async function stop(signal: NodeJS.Signals = 'SIGTERM') {
    if (!process) return;
    const ended = once(process, 'exit');
    process.kill(signal);
    await ended;
    process = undefined;
  }

  async function control(method: string, what: string, body?: object) {
    const answer = await fetch(`${address}/_test/${what}`, { method, body: body && JSON.stringify(body) });
    if (!answer.ok) throw new Error(`The test switch "${what}" answered ${answer.status}`);
    return answer;
  }

  await start();
  return {
    address,
    /** "SIGKILL" is what a power cut does. The same port and data are used again by `start`. */
    stop,
    start,
    async restart() {
      await stop();
      await start();
    },
    /** Makes requests fail, wait or break until `allowAll`. */
    refuse: (requests: TestSwitch) => control('POST', 'switches', requests),
    allowAll: () => control('DELETE', 'switches'),
    /** The server's clock runs on from there; the page has one of its own: `page.clock`. */
    setClock: (now: string) => control('POST', 'clock', { now }),
    /** What the app has sent since `forgetRequests`, the newest last. */
    requests: async (path = '/') =>
      ((await (await control('GET', 'requests')).json()) as SeenRequest[]).filter((one) =>
        one.path.startsWith(path),
      ),
    forgetRequests: () => control('DELETE', 'requests'),
    async close() {
      await stop();
      rmSync(dataDir, { recursive: true, force: true });
    },
  };
}
