/** Calls back when Escape is pressed, unless the key ends the composing of a word (IME). */
export function onEscape(listener: () => void): () => void {
  const listen = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat && !event.isComposing) listener();
  };
  // In the capture phase, because React Native's text fields stop all keys from bubbling.
  document.addEventListener('keydown', listen, { capture: true });
  return () => document.removeEventListener('keydown', listen, { capture: true });
}
