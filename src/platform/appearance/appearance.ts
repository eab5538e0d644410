/** Gives the browser's bars and the status bar of an installed app the page's background colour. */
export function setAppearance(_mode: 'light' | 'dark' | 'system', background: string): void {
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', background);
}
