export interface Throttled {
  (): void;
  cancel(): void;
}

/** Throttles with a leading and a trailing call. */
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
