import { randomBytes } from '../random/randomBytes';
import { settings } from '../settings/settings';
import { openStore } from '../storage/openStore';

const service = 'https://firebaseinstallations.googleapis.com/v1';
const digits = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

const store = openStore('velora.cloud-installation');

/** An installation id: 22 digits in base 64, of which the service wants the first four bits to be 0111. */
function newId(): string {
  const rest = [...randomBytes(21)].map((byte) => digits.charAt(byte % 64));
  return digits.charAt(28 + ((randomBytes(1)[0] ?? 0) % 4)) + rest.join('');
}

async function register(): Promise<void> {
  const { apiKey, appId, projectId } = settings.cloud;
  const answer = await fetch(`${service}/projects/${projectId}/installations`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'x-goog-api-key': apiKey },
    body: JSON.stringify({ fid: newId(), authVersion: 'FIS_v2', appId, sdkVersion: 'w:0.6.0' }),
  });
  if (!answer.ok) throw new Error(`The installation service answered ${answer.status}`);
  const { fid, authToken } = (await answer.json()) as {
    fid: string;
    /** Lifetime in seconds, such as "604800s". */
    authToken: { token: string; expiresIn: string };
  };
  store.set('id', fid);
  store.set('token', authToken.token);
  store.set('expires', Date.now() + parseInt(authToken.expiresIn, 10) * 1000);
}

/** This installation's id and token for the cloud's configuration service, renewed when the token has expired. */
export async function cloudInstallation(): Promise<{ id: string; token: string }> {
  if ((store.getNumber('expires') ?? 0) <= Date.now()) await register();
  return { id: store.getString('id') ?? '', token: store.getString('token') ?? '' };
}
