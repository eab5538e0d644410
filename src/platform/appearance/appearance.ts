/** What surrounds the app takes its colours from here: the browser's bars and the status bar of an installed app. */
export function setAppearance(_mode: 'light' | 'dark' | 'system', background: string): void {
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', background);
}
