import { randomId } from '../random/randomId';
import { openStore } from '../storage/openStore';

/** Apart from the app's own store, which logout empties. */
const installation = openStore('velora.installation');

/** A random id of this installation; it says nothing about the device or its user. */
export function installationId(): string {
  const known = installation.getString('id');
  if (known) return known;
  const made = randomId();
  installation.set('id', made);
  return made;
}
