export interface Throttled {
  (): void;
  cancel(): void;
}

/** Runs at once, and once more at the end of the window when it was called again meanwhile. */
export function throttle(action: () => void, window: number): Throttled {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasCalled = false;

  const open = () => {
    timer = undefined;
    if (wasCalled) throttled();
  };
  const throttled = () => {
    wasCalled = timer !== undefined;
    if (wasCalled) return;
    timer = setTimeout(open, window);
    action();
  };
  throttled.cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    wasCalled = false;
  };
  return throttled;
}
