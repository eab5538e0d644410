import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/**
 * The settings of a real site. Expo's own commands read the same file; there as here, what the shell sets goes first.
 * Whoever develops stays with the servers of this machine.
 */
const file = fileURLToPath(new URL('../../.env', import.meta.url));
if (existsSync(file) && !process.argv.includes('--dev')) process.loadEnvFile(file);
