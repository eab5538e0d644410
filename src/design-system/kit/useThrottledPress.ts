import { useRef } from 'react';

/** A second press of a button within this time is a slip of the finger. */
const pause = 100;

/** No second tap of a double tap comes later, in milliseconds, or further away. */
const longestPause = 300;
const fingertip = 24;

interface Tap {
  at: number;
  x: number;
  y: number;
  button: object;
}

let lastTap: Tap | undefined;

/** When the finger came, in milliseconds: a busy app gets to several presses at once. */
const pressedAt = (event: unknown) =>
  (event as { timeStamp?: number } | undefined)?.timeStamp ?? performance.now();

/** Where a finger or a mouse has pressed; a key presses no place. */
function placeOf(event: unknown) {
  const { nativeEvent } = (event ?? {}) as { nativeEvent?: Partial<MouseEvent> };
  const { pageX: x, pageY: y, detail } = nativeEvent ?? {};
  return x === undefined || y === undefined || detail === 0 ? undefined : { x, y };
}

/** The first tap of a double tap can put another button under the finger: nobody has seen that one yet. */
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
