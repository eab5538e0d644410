import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** The project id of the local cloud, by which the app names it, too. */
const ownAccounts = 'velora-local';

const nameOf = (project: string) =>
  project === ownAccounts ? 'the accounts of this machine' : `the cloud project "${project}"`;

/**
 * A data folder belongs to the cloud project that its users have their accounts in. When the settings are lost, the
 * server says so: started with accounts of its own, it would turn everybody away.
 */
export function keepToProject(dataDir: string, project = ownAccounts): void {
  const path = join(dataDir, 'cloud-project');
  const known = existsSync(path) ? readFileSync(path, 'utf8') : '';
  if (known === project) return;
  if (!known) return writeFileSync(path, project, { flush: true });
  throw new Error(
    `The data folder ${dataDir} belongs to ${nameOf(known)}, but EXPO_PUBLIC_CLOUD_PROJECT asks for ${nameOf(project)}. Correct it in .env, or remove the folder if nobody has an account there yet.`,
  );
}
