/** Does nothing: a phone runs the app only once. */
export const otherWindows = {
  tell: (_message: unknown): void => undefined,
  onMessage: (_listener: (message: never) => void) => (): void => undefined,
};
