import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** Expo's own commands read the same file. There as here, what the shell sets goes first. */
const file = fileURLToPath(new URL('../../.env', import.meta.url));
if (existsSync(file)) process.loadEnvFile(file);
