/** Only browsers have a history with sign-in screens to skip. */
export const useSkipSignIn = (_isSignedIn: boolean): void => undefined;
