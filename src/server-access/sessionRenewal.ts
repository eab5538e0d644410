let renew: () => Promise<void> = async () => {};

/** Given at start: the session knows the signed-in user, the server access must not. */
export function renewSessionWith(given: () => Promise<void>) {
  renew = given;
}

/** Trades the cloud's ID token for a new server token; never rejects. */
export const renewServerSession = (): Promise<void> => renew();
