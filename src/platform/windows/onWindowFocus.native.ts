/** On a phone the app comes to the front instead. */
export const onWindowFocus = (_listener: () => void) => (): void => undefined;
