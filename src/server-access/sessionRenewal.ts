import { wait } from '@/platform/clock/durations';
import { currentCloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';

let renew: () => Promise<void> = async () => {};

/** Dependency injection: this layer must not import the session. */
export function renewSessionWith(given: () => Promise<void>) {
  renew = given;
}

/** Exchanges the cloud's ID token for a new server token; never rejects. */
export const renewServerSession = (): Promise<void> => renew();

const pauseBetweenTries = 3000;

/** The renewal that is running, shared by all requests that get a 401 meanwhile. */
let renewal: Promise<void> | undefined;
/** When the latest renewal ended, on the clock of `performance.now()`. */
let renewedAt = -Infinity;

/** A pause between tries, for servers that refuse every token. */
async function renewAfterPause(): Promise<void> {
  const rest = renewedAt + pauseBetweenTries - performance.now();
  if (rest > 0) await wait(rest);
  await renewServerSession();
  renewedAt = performance.now();
  renewal = undefined;
}

export const serverToken = (): string => storage.getString('jwt') ?? '';

/** Whether there is a new token in place of the refused one; renews it if need be. */
export async function hasNewToken(refused: string): Promise<boolean> {
  if (!currentCloudUser()) return false;
  if (serverToken() === refused) {
    renewal ??= renewAfterPause();
    await renewal;
  }
  return serverToken() !== refused;
}
