/** A browser that keeps nothing for this site raises at the mere name of its storage. */
export function browserStorage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}
