/** Screen readers choose their voice by the page's language, and the browser stops offering to translate. */
export function setPageLanguage(language: string): void {
  if (typeof document !== 'undefined') document.documentElement.lang = language;
}
