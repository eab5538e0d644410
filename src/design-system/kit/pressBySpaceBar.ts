interface KeyPress {
  key: string;
  repeat: boolean;
  preventDefault(): void;
}

const ticked: readonly unknown[] = ['checkbox', 'radio', 'switch'];

/** In a browser the space bar presses only buttons by itself; people expect it of all that can be ticked. */
export function pressBySpaceBar(
  role: unknown,
  press: ((event: never) => void) | undefined,
): object | undefined {
  if (!press || !ticked.includes(role)) return undefined;
  const onKeyDown = (event: KeyPress) => {
    if (event.key !== ' ') return;
    // The page would scroll.
    event.preventDefault();
    if (!event.repeat) press(event as never);
  };
  return { onKeyDown };
}
