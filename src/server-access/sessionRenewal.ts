import { wait } from '@/platform/clock/durations';
import { currentCloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';

let renew: () => Promise<void> = async () => {};

/** Given at start: the session knows the signed-in user, the server access must not. */
export function renewSessionWith(given: () => Promise<void>) {
  renew = given;
}

/** Trades the cloud's ID token for a new server token; never rejects. */
export const renewServerSession = (): Promise<void> => renew();

const pauseBetweenTries = 3000;

/** All requests that are refused meanwhile wait for the same try. */
let renewal: Promise<void> | undefined;
let pause: Promise<unknown> | undefined;

/** A server that refuses every token isn't asked for the next one at once. */
async function renewAfterPause(): Promise<void> {
  await pause;
  await renewServerSession();
  pause = wait(pauseBetweenTries);
  renewal = undefined;
}

export const serverToken = (): string => storage.getString('jwt') ?? '';

/** Whether there is another token by now, or as soon as the refused one has been renewed. */
export async function hasNewToken(refused: string): Promise<boolean> {
  if (!currentCloudUser()) return false;
  if (serverToken() === refused) {
    renewal ??= renewAfterPause();
    await renewal;
  }
  return serverToken() !== refused;
}
