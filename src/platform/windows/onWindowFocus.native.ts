/** Does nothing: a phone has no windows, and `onAppStateChange` tells when the app comes to the front. */
export const onWindowFocus = (_listener: () => void) => (): void => undefined;
