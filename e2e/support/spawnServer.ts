import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';

import { timeZone } from './timeZone';

/** The local server in a process of its own, as its users start it. Port 0 takes any free one. */
export async function spawnServer(settings: Record<string, string> & { PORT: string; DATA_DIR: string }) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'local-server/main.ts'], {
    env: { ...process.env, ...settings, TEST_SWITCHES: '1', TZ: timeZone },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  for await (const line of createInterface(server.stdout)) {
    const found = /http:\/\/localhost:(\d+)/.exec(line);
    if (!found) continue;
    server.stdout.resume();
    return { server, port: found[1]! };
  }
  throw new Error('The server ended before it was ready');
}
