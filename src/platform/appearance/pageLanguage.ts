/** Screen readers choose their voice by it, and the browser stops offering to translate. */
export function setPageLanguage(language: string): void {
  if (typeof document !== 'undefined') document.documentElement.lang = language;
}
