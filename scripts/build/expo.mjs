import { totalmem } from 'node:os';

import { run } from './run.mjs';

/** The environment for Expo's commands: offline, without telemetry, and without the settings of a real site. */
export const expoSettings = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
};

export const expoProgram = 'node_modules/expo/bin/cli';

/**
 * A larger young generation: builds allocate much short-lived memory, and spend less time on garbage collection with
 * it.
 */
const youngMegabytes = totalmem() < 6 * 2 ** 30 ? 32 : 64;

export function expo(args) {
  return run(process.execPath, [`--max-semi-space-size=${youngMegabytes}`, expoProgram, ...args], {
    env: { ...expoSettings, CI: '1' },
    canWait: true,
  });
}
