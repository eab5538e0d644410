/** Phones read the app in the system's language. */
export function setPageLanguage(_language: string): void {}
