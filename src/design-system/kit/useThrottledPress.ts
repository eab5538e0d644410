import { useRef } from 'react';

/** Milliseconds in which a second press of the same button counts as a bounce. */
const pause = 100;

/** The longest pause between the taps of a double tap, in milliseconds, and the largest distance in points. */
const longestPause = 300;
const fingertip = 24;

interface Tap {
  at: number;
  x: number;
  y: number;
  button: object;
}

let lastTap: Tap | undefined;

/** The event's own time stamp: a busy app handles several presses at once. */
const pressedAt = (event: unknown) =>
  (event as { timeStamp?: number } | undefined)?.timeStamp ?? performance.now();

/** The position of a touch or click; undefined for presses by keyboard. */
function placeOf(event: unknown) {
  const { nativeEvent } = (event ?? {}) as { nativeEvent?: Partial<MouseEvent> };
  const { pageX: x, pageY: y, detail } = nativeEvent ?? {};
  return x === undefined || y === undefined || detail === 0 ? undefined : { x, y };
}

/**
 * After the first tap of a double tap another button may have appeared under the finger, and the second tap isn't
 * meant for it.
 */
function isMeantForAnother({ at, x, y, button }: Tap): boolean {
  return (
    lastTap !== undefined &&
    lastTap.button !== button &&
    Math.abs(at - lastTap.at) < longestPause &&
    Math.hypot(x - lastTap.x, y - lastTap.y) < fingertip
  );
}

export function useThrottledPress<Event>(onPress: ((event: Event) => void) | null | undefined) {
  const lastPress = useRef(-Infinity);
  if (!onPress) return undefined;
  return (event: Event) => {
    const at = pressedAt(event);
    if (Math.abs(at - lastPress.current) < pause) return;
    const place = placeOf(event);
    if (place) {
      const tap = { at, ...place, button: lastPress };
      if (isMeantForAnother(tap)) return;
      lastTap = tap;
    }
    lastPress.current = at;
    onPress(event);
  };
}
