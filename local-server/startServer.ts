import { resolve } from 'node:path';

import { openLocalServer } from './localServer';

const { env } = process;
const port = Number(env.PORT || 4310);
const dataDir = resolve(env.DATA_DIR || 'data');

/**
 * Creates the server's data while the app is still being built, and says when both are ready. `networkHost` is the
 * address for phones in the same network.
 */
export async function startServer(building?: Promise<unknown>, networkHost?: string): Promise<void> {
  try {
    await start(building, networkHost);
  } catch (error) {
    console.error(explain(error as NodeJS.ErrnoException));
    process.exit(1);
  }
}

async function start(building?: Promise<unknown>, networkHost?: string) {
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    throw new Error(`PORT is "${env.PORT}", which isn't a port number.`);

  const server = await openLocalServer({
    port,
    host: env.HOST || undefined,
    dataDir,
    webDir: resolve(env.WEB_DIR || 'dist/web'),
    testSwitches: env.TEST_SWITCHES === '1',
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => void server.close().then(() => process.exit(0)));
  }
  await building;
  const address = env.APP_ADDRESS || `http://localhost:${server.port}`;
  console.log(`Velora is ready: ${address}`);
  if (networkHost)
    console.log(`On a phone in the same network: ${address.replace('localhost', networkHost)}`);
  // The assistant learns ahead of its first question, which would otherwise wait for a second or two.
  if (env.TEST_SWITCHES !== '1') {
    void import('./assistant/understanding/knowledge').then(({ learnInThread }) => learnInThread());
  }
  // With a real cloud project there is neither a demo account nor an outbox.
  if (env.EXPO_PUBLIC_CLOUD_PROJECT) return;
  console.log('Sign in with demo@velora.example and the password velora-demo.');
  console.log(`The emails that the app sends: http://localhost:${server.port}/outbox`);
}

/** Explains why the server can't start, and what to do about it, in one line. */
function explain(error: NodeJS.ErrnoException): string {
  if (error.code === 'EADDRINUSE') {
    return `Port ${port} is in use. Stop the program that uses it, or choose another: PORT=${port + 10} npm start`;
  }
  if (error.syscall === 'listen' || error.syscall === 'getaddrinfo')
    return `Port ${port} can't be opened (${error.message}).`;
  if (error.code)
    return `The data folder ${dataDir} can't be used (${error.message}). Set DATA_DIR to another one.`;
  return error.message;
}
