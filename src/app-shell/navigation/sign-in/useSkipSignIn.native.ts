/** Phones keep no history of addresses. */
export const useSkipSignIn = (_isSignedIn: boolean): void => undefined;
