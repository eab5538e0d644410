/** The browser's storage belongs to its origin alone and knows no encryption of its own. */
export function storageKey(): string | undefined {
  return undefined;
}
