/** Calls back whenever the user turns to the app's window, which may have been in sight all the time. */
export function onWindowFocus(listener: () => void): () => void {
  window.addEventListener('focus', listener);
  return () => window.removeEventListener('focus', listener);
}
