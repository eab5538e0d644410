import { fork, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { LocalServerOptions } from '../../local-server/localServer';
import type { SeenRequest, TestSwitch } from '../../local-server/frame/testSwitches';
import { seedData } from './seedData';
import { spawnServer } from './spawnServer';

export type ServerProcess = Awaited<ReturnType<typeof startServer>>;

interface Running {
  stop(signal: NodeJS.Signals): Promise<unknown>;
  port: string;
}

let host: ChildProcess | undefined;

async function askHost(what: LocalServerOptions | 'close'): Promise<number> {
  host ??= fork('e2e/support/serverHost.ts', { execArgv: ['--import', 'tsx'] });
  host.send(what);
  const [port] = await once(host, 'message');
  return port;
}

async function startInHost(dataDir: string, port: string): Promise<Running> {
  const webDir = process.env.WEB_DIR ?? 'dist/web';
  const open = await askHost({ port: Number(port), dataDir, webDir, testSwitches: true });
  return { port: String(open), stop: () => askHost('close') };
}

async function startProcess(settings: Parameters<typeof spawnServer>[0]): Promise<Running> {
  const { server, port } = await spawnServer(settings);
  return {
    port,
    async stop(signal) {
      const ended = once(server, 'exit');
      server.kill(signal);
      await ended;
    },
  };
}

/**
 * Starts the local server on a free port with a data folder of its own. Without settings, all journeys use the same
 * process one after the other, because starting a new one takes longer than most journeys.
 */
export async function startServer(settings?: Record<string, string>) {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-journey-'));
  cpSync(await seedData(), dataDir, { recursive: true });
  const startAt = (port: string) =>
    settings ? startProcess({ ...settings, PORT: port, DATA_DIR: dataDir }) : startInHost(dataDir, port);
  let running: Running | undefined = await startAt('0');
  const { port } = running;
  const address = `http://localhost:${port}`;

  async function start() {
    running = await startAt(port);
  }

  async function stop(signal: NodeJS.Signals = 'SIGTERM') {
    await running?.stop(signal);
    running = undefined;
  }

  async function control(method: string, what: string, body?: object) {
    const answer = await fetch(`${address}/_test/${what}`, { method, body: body && JSON.stringify(body) });
    if (!answer.ok) throw new Error(`The test switch "${what}" answered ${answer.status}`);
    return answer;
  }

  return {
    address,
    /** Stops the server; "SIGKILL" acts like a power cut. `start` uses the same port and data again. */
    stop,
    start,
    async restart() {
      await stop();
      await start();
    },
    /** Makes requests fail, wait or break until `allowAll`. */
    refuse: (requests: TestSwitch) => control('POST', 'switches', requests),
    allowAll: () => control('DELETE', 'switches'),
    /** Sends the answers that a switch with `hold` keeps back. */
    letGo: () => control('DELETE', 'held'),
    /** Switches off the message to all users, which covers any screen after a minute. */
    sayNothing: () =>
      control('POST', 'switches', { path: '/api/global-messages', status: 200, body: { data: [] } }),
    /** Sets the server's clock, which goes on from there. The page's clock is `page.clock`. */
    setClock: (now: string) => control('POST', 'clock', { now }),
    /** The requests that the app has sent since `forgetRequests`, the newest last. */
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
