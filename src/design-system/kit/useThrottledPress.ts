import { useRef } from 'react';

/** A second press within this time is a slip of the finger. */
const pause = 100;

export function useThrottledPress<Event>(onPress: ((event: Event) => void) | null | undefined) {
  const lastPress = useRef(0);
  if (!onPress) return undefined;
  return (event: Event) => {
    const now = Date.now();
    if (now - lastPress.current < pause) return;
    lastPress.current = now;
    onPress(event);
  };
}
