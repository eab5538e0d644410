import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/**
 * The settings of a real site, which Expo's own commands read too. Variables of the shell go first. With `--dev` the
 * app stays with the servers of this machine.
 */
const file = fileURLToPath(new URL('../../.env', import.meta.url));
if (existsSync(file) && !process.argv.includes('--dev')) {
  const unfilled = readFileSync(file, 'utf8').match(/^[\w ]+=(.*YOUR-.*|[ "'\r]*)$/gm);
  // An app without its project would let everybody in with the password of the demo account.
  if (unfilled) {
    console.error(`Fill in these lines of .env, or put "#" before them:\n${unfilled.join('\n')}`);
    process.exit(1);
  }
  process.loadEnvFile(file);
}
