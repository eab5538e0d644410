import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

import { expoProgram, expoSettings } from './expo.mjs';
import { networkHost } from './networkHost.mjs';

const port = process.env.PORT || '4310';
const appPort = process.env.APP_PORT || '8081';

/** The app straight from its sources, on a port of its own; its requests go to the local server. */
export async function startFastRefresh() {
  if (await isTaken(appPort)) {
    console.error(
      `Port ${appPort} is in use. Choose another for the app: APP_PORT=${+appPort + 10} npm run dev`,
    );
    process.exit(1);
  }
  const app = `http://localhost:${appPort}`;
  // On the local network only when asked for: whoever reaches this port can read the sources.
  const reach = networkHost ? '--lan' : '--localhost';
  const child = spawn(process.execPath, [expoProgram, 'start', '--port', appPort, reach], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...expoSettings,
      EXPO_PUBLIC_SERVER_URL:
        process.env.EXPO_PUBLIC_SERVER_URL ?? `http://${networkHost ?? 'localhost'}:${port}`,
    },
  });
  process.on('exit', () => child.kill());
  // Ends without a message, because Expo has already written the reason to the console.
  child.on('exit', (code) => process.exit(code ?? 0));
  process.env.APP_ADDRESS = app;
  while (!(await isTaken(appPort))) await pause(100);
}

const isTaken = (port) =>
  new Promise((resolve) => {
    const socket = connect(Number(port), 'localhost', () => {
      socket.destroy();
      resolve(true);
    });
    socket.on('error', () => resolve(false));
  });
