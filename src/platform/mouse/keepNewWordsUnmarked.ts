/**
 * Prevents text selection by the second half of a double click when the first half has opened a new screen. In text
 * fields a double click still selects a word.
 */
export function keepNewWordsUnmarked(): void {
  let pressed: EventTarget | null = null;
  document.addEventListener('mousedown', (down) => {
    if (down.detail < 2) pressed = down.target;
    else if (down.target !== pressed && !(down.target as Element).matches('input, textarea'))
      down.preventDefault();
  });
}
