interface KeyPress {
  key: string;
  repeat: boolean;
  preventDefault(): void;
}

const ticked: readonly unknown[] = ['checkbox', 'radio', 'switch'];

/** In a browser the space bar by itself presses only buttons, but people expect it to tick a checkbox as well. */
export function pressBySpaceBar(
  role: unknown,
  press: ((event: never) => void) | undefined,
): object | undefined {
  if (!press || !ticked.includes(role)) return undefined;
  const onKeyDown = (event: KeyPress) => {
    if (event.key !== ' ') return;
    // Keeps the space bar from scrolling the page.
    event.preventDefault();
    if (!event.repeat) press(event as never);
  };
  return { onKeyDown };
}
