import { settings } from '../settings/settings';
import { openStore } from '../storage/openStore';
import { cloudInstallation } from './cloudInstallation';

type Value = string | number | boolean;

const service = 'https://firebaseremoteconfig.googleapis.com';
const yes = ['1', 'true', 't', 'yes', 'y', 'on'];

/** The values of the last answer, which also serve the next start without a network. */
const active = openStore('velora.configuration');

let defaults: Record<string, Value> = {};

async function request(): Promise<Record<string, string> | undefined> {
  const { apiKey, appId, localTwin, projectId } = settings.cloud;
  // The local server's configuration service takes any installation.
  const { id, token } = localTwin ? { id: 'local', token: '' } : await cloudInstallation();
  const address = `${localTwin || service}/v1/projects/${projectId}/namespaces/firebase:fetch?key=${apiKey}`;
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'If-None-Match': '*' },
    body: JSON.stringify({ app_id: appId, app_instance_id: id, app_instance_id_token: token }),
  });
  if (!answer.ok) throw new Error(`The configuration service answered ${answer.status}`);
  return ((await answer.json()) as { entries?: Record<string, string> }).entries;
}

const text = (key: string): string => active.getString(key) ?? String(defaults[key] ?? '');

/** Values that can be changed for all installations at once, without a new version of the app. */
export const remoteConfiguration = {
  setDefaults(values: Record<string, Value>): void {
    defaults = values;
  },
  /** Gives false when the configuration hasn't changed. */
  async fetchAndActivate(): Promise<boolean> {
    const entries = (await request()) ?? {};
    const gone = active.getAllKeys().filter((key) => !Object.hasOwn(entries, key));
    const changed = Object.keys(entries).filter((key) => active.getString(key) !== entries[key]);
    for (const key of gone) active.remove(key);
    for (const key of changed) active.set(key, String(entries[key]));
    return gone.length + changed.length > 0;
  },
  getString: text,
  getNumber: (key: string): number => Number(text(key)) || 0,
  getBoolean: (key: string): boolean => yes.includes(text(key).toLowerCase()),
};
