import { createContext, use, useMemo } from 'react';
import { Animated, PanResponder, type LayoutChangeEvent } from 'react-native';

import { onNativeDriver } from '../motion/reducedMotion';

interface OverlayHandle {
  dragged: Animated.Value;
  /** Told the height of the overlay's content, which is how far that has to rise. */
  measure: (event: LayoutChangeEvent) => void;
  /** Asks the caller to close the overlay, and calls `ifRefused` if it stays open. */
  close: (ifRefused: () => void) => void;
}

export const OverlayContext = createContext<OverlayHandle | null>(null);

const farEnough = 80;
const fastEnough = 0.6;

/** Handlers for the part of a sheet that a finger can pull down to close it. */
export function useDragToClose() {
  const overlay = use(OverlayContext);
  return useMemo(() => {
    if (!overlay) return {};
    const { dragged, close } = overlay;
    const settle = () =>
      Animated.spring(dragged, { toValue: 0, bounciness: 0, useNativeDriver: onNativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => dragged.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > farEnough || vy > fastEnough) close(settle);
        else settle();
      },
      onPanResponderTerminate: settle,
    }).panHandlers;
  }, [overlay]);
}
