import { Animated } from 'react-native';

import { onNativeDriver, wantsLessMotion } from '../motion/reducedMotion';
import { keepInFrame, unzoomed, zoomAbout, type Zoom } from './zoomRules';

interface Limits {
  least: number;
  most: number;
}

interface Point {
  x: number;
  y: number;
}

const parts = ['scale', 'x', 'y'] as const;

/** Where enlarged content stands, moved by fingers without rendering anything. Points are seen from the frame. */
export function createZoomMotion({ least, most }: Limits) {
  const shown = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
  let frame = { width: 0, height: 0 };
  let now = unzoomed;
  let begun = unzoomed;

  function show(wanted: Zoom, duration = 0) {
    now = keepInFrame(wanted, frame);
    for (const part of parts)
      Animated.timing(shown[part], {
        toValue: now[part],
        duration: wantsLessMotion() ? 0 : duration,
        useNativeDriver: onNativeDriver,
      }).start();
  }

  const limited = (scale: number) => Math.min(Math.max(scale, least), most);
  const fromMiddle = ({ x, y }: Point) => ({ x: x - frame.width / 2, y: y - frame.height / 2 });

  return {
    style: { transform: [{ translateX: shown.x }, { translateY: shown.y }, { scale: shown.scale }] },
    measure: (size: { width: number; height: number }) => void (frame = size),
    isEnlarged: () => now.scale > 1,
    begin: () => void (begun = now),
    /** `spread` and `drag` take the whole change since `begin`, not since their last call. */
    spread: (times: number, at: Point) =>
      show(zoomAbout(begun, limited(begun.scale * times), fromMiddle(at))),
    drag: (by: Point) => show({ scale: now.scale, x: begun.x + by.x, y: begun.y + by.y }),
    toggle: (scale: number, at: Point) =>
      show(now.scale === 1 ? zoomAbout(now, limited(scale), fromMiddle(at)) : unzoomed, 200),
    zoomTo: (scale: number) => show(scale === 1 ? unzoomed : zoomAbout(now, limited(scale)), 200),
  };
}
