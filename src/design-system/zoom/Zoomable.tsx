import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { createZoomMotion } from './createZoomMotion';
import { zoomGestures } from './zoomGestures';

export interface ZoomHandle {
  /** Enlarges about the middle, within the limits; 1 shows the whole again. */
  zoomTo: (scale: number) => void;
}

interface ZoomableProps {
  least?: number;
  most?: number;
  /** The scale after a double tap. */
  tapped?: number;
  /** Called when the content outgrows its frame, and when it fits again: then a swipe is free for the pager around. */
  onChangeZoomed?: (isZoomed: boolean) => void;
  children: ReactNode;
  ref?: Ref<ZoomHandle>;
}

/** Enlarges what it holds: by two fingers, a double tap, or a trackpad. Enlarged, it can be moved about. */
export function Zoomable({
  least = 0.5,
  most = 3,
  tapped = 2,
  onChangeZoomed,
  children,
  ref,
}: ZoomableProps) {
  const [motion] = useState(() => createZoomMotion({ least, most }));
  const [isZoomed, setZoomed] = useState(false);
  const follow = () => {
    const isNow = motion.isEnlarged();
    if (isNow === isZoomed) return;
    setZoomed(isNow);
    onChangeZoomed?.(isNow);
  };
  useImperativeHandle(ref, () => ({
    zoomTo: (scale) => {
      motion.zoomTo(scale);
      follow();
    },
  }));

  const area = useRef<View>(null);
  // Browsers report a pinch on a trackpad as a wheel event with `ctrlKey`.
  const spread = useEffectEvent((event: WheelEvent, element: HTMLElement) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    const box = element.getBoundingClientRect();
    motion.begin();
    motion.spread(Math.exp(-event.deltaY / 100), {
      x: event.clientX - box.left,
      y: event.clientY - box.top,
    });
    follow();
  });
  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    if (typeof element.addEventListener !== 'function') return undefined;
    const onWheel = (event: WheelEvent) => spread(event, element);
    // Prevents the browser's own drag and drop of images.
    const onDragStart = (event: Event) => event.preventDefault();
    element.addEventListener('wheel', onWheel, { passive: false });
    element.addEventListener('dragstart', onDragStart);
    return () => {
      element.removeEventListener('wheel', onWheel);
      element.removeEventListener('dragstart', onDragStart);
    };
  }, []);

  return (
    <GestureDetector
      gesture={zoomGestures({ motion, follow, tapped, isZoomed })}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <View
        ref={area}
        collapsable={false}
        onLayout={({ nativeEvent }) => motion.measure(nativeEvent.layout)}
        style={styles.frame}
      >
        <Animated.View style={[styles.content, motion.style]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
