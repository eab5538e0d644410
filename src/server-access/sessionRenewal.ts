import { currentCloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';

let renew: () => Promise<void> = async () => {};

/** Given at start: the session knows the signed-in user, the server access must not. */
export function renewSessionWith(given: () => Promise<void>) {
  renew = given;
}

/** Trades the cloud's ID token for a new server token; never rejects. */
export const renewServerSession = (): Promise<void> => renew();

/** A refused token is renewed once in a run. */
let renewal: Promise<void> | undefined;

export const serverToken = (): string => storage.getString('jwt') ?? '';

/** Whether there is another token by now, or as soon as the refused one has been renewed. */
export async function hasNewToken(refused: string): Promise<boolean> {
  if (!currentCloudUser()) return false;
  if (serverToken() === refused) {
    renewal ??= renewServerSession();
    await renewal;
  }
  return serverToken() !== refused;
}
