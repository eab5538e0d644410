import { Gesture } from 'react-native-gesture-handler';

import type { createZoomMotion } from './createZoomMotion';

interface ZoomGestures {
  motion: ReturnType<typeof createZoomMotion>;
  /** Called after gestures that may have changed whether the content outgrows its frame. */
  follow: () => void;
  /** The scale after a double tap. */
  tapped: number;
  isZoomed: boolean;
}

export function zoomGestures({ motion, follow, tapped, isZoomed }: ZoomGestures) {
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(motion.begin)
    .onUpdate(({ scale, focalX, focalY }) => motion.spread(scale, { x: focalX, y: focalY }))
    // In `onFinalize`, because enabling the drag before the pinch has ended would cancel the pinch.
    .onFinalize(follow);
  const drag = Gesture.Pan()
    .runOnJS(true)
    // While nothing is enlarged, a swipe belongs to the pager or the page around.
    .enabled(isZoomed)
    .maxPointers(1)
    .onStart(motion.begin)
    .onUpdate(({ translationX, translationY }) => motion.drag({ x: translationX, y: translationY }));
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd((place, hasSucceeded) => {
      if (!hasSucceeded) return;
      motion.toggle(tapped, place);
      follow();
    });
  return Gesture.Simultaneous(pinch, drag, doubleTap);
}
