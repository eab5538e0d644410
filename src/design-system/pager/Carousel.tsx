import { Children, isValidElement, useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, type NativeScrollEvent } from 'react-native';

import { Inert } from '../kit/Inert';
import { View } from '../kit/View';
import { useLessMotion } from '../motion/reducedMotion';
import { useSlideWidth } from './useSlideWidth';

interface CarouselProps {
  index: number;
  /** Called with the slide at which a swipe has ended. */
  onChangeIndex: (index: number) => void;
  /** Slides take the whole width, as pictures do; cards leave a margin. */
  isWide?: boolean;
  /** Makes the carousel as high as its highest slide, in place of filling its parent. */
  isFitted?: boolean;
  /** Swipes turn no slides at the moment: an enlarged photo, for instance, needs them itself. */
  isHeld?: boolean;
  /** The slides, each with its key; there may be more or fewer of them at any time. */
  children: ReactNode;
}

/** Milliseconds without a scroll event that count as the end of scrolling: `onMomentumScrollEnd` isn't reliable. */
const rest = 80;

/** Slides side by side, of which one shows; a swipe or its owner changes it. */
export function Carousel({ index, onChangeIndex, isWide, isFitted, isHeld, children }: CarouselProps) {
  const scroller = useRef<ScrollView>(null);
  const [{ width, height }, setFrame] = useState({ width: 0, height: 0 });
  const slideWidth = useSlideWidth();
  const isStill = useLessMotion();

  const shown = useRef(index);
  useEffect(() => {
    // Not animated after a resize, so that the same slide stays in place.
    const animated = shown.current !== index && !isStill;
    shown.current = index;
    scroller.current?.scrollTo({ x: index * width, animated });
  }, [index, width, isStill]);

  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(ending.current), []);
  const follow = ({ contentOffset }: NativeScrollEvent) => {
    clearTimeout(ending.current);
    const place = contentOffset.x / width;
    const nearest = Math.round(place);
    if (Math.abs(place - nearest) > 0.01) return;
    ending.current = setTimeout(() => nearest !== shown.current && onChangeIndex(nearest), rest);
  };

  return (
    <ScrollView
      ref={scroller}
      tabIndex={0}
      horizontal
      pagingEnabled
      scrollEnabled={!isHeld}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={isFitted && styles.fitted}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
    >
      {Children.toArray(children).map((slide, place) => (
        <View
          key={isValidElement(slide) ? slide.key : place}
          centerH
          style={isFitted ? { width, flexGrow: 1 } : { width, height }}
        >
          <View style={[styles.slide, { width: isWide ? width : Math.min(slideWidth, width) }]}>
            <Inert isInert={place !== index}>{slide}</Inert>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fitted: { flexGrow: 0 },
  // As high as its content, unless the parent has a height of its own.
  slide: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
});
