/** Only web pages declare their language; on phones, screen readers use the system's. */
export function setPageLanguage(_language: string): void {}
