/**
 * The first half of a double click on a button can open a screen, on which the second half would mark a word. Fields
 * of that screen still take it.
 */
export function keepNewWordsUnmarked(): void {
  let pressed: EventTarget | null = null;
  document.addEventListener('mousedown', (down) => {
    if (down.detail < 2) pressed = down.target;
    else if (down.target !== pressed && !(down.target as Element).matches('input, textarea'))
      down.preventDefault();
  });
}
