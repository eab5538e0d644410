import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';

import { pageWidth } from '@/platform/device/screen';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { View } from '../kit/View';
import { onNativeDriver, useLessMotion } from '../motion/reducedMotion';

const colors: ColorToken[] = ['violet50', 'lightBlue50', 'amber50', 'green50', 'pink50'];

const pieces = Array.from({ length: 100 }, (_, place) => ({
  color: colors[place % colors.length]!,
  /** Where the piece of confetti ends, as a share of half the width and of the height. */
  aside: Math.random() * 2 - 1,
  down: 0.25 + Math.random() * 0.85,
  turns: 1 + Math.random() * 3,
}));

/** One burst from the middle of the top edge, for something that was finished. */
export function Confetti() {
  const { width, height } = useWindowDimensions();
  const paint = useColor();
  const isCalm = useLessMotion();
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isCalm) return undefined;
    const falling = Animated.timing(fall, {
      toValue: 1,
      duration: 3500,
      easing: Easing.linear,
      useNativeDriver: onNativeDriver,
    });
    falling.start();
    return () => falling.stop();
  }, [fall, isCalm]);

  if (isCalm) return null;
  const opacity = fall.interpolate({ inputRange: [0, 0.7, 1], outputRange: [1, 1, 0] });
  // The pieces burst apart at once, then they sink.
  const asideTo = (end: number) =>
    fall.interpolate({ inputRange: [0, 0.15, 1], outputRange: [0, end * 0.8, end] });
  const downTo = (end: number) =>
    fall.interpolate({ inputRange: [0, 0.15, 1], outputRange: [0, end * 0.2, end] });
  return (
    <View fill hidden aria-hidden pointerEvents="none">
      {pieces.map(({ color, aside, down, turns }, place) => (
        <Animated.View
          key={place}
          style={{
            position: 'absolute',
            top: -12,
            left: '50%',
            width: 8,
            height: 12,
            borderRadius: 2,
            backgroundColor: paint(color),
            opacity,
            transform: [
              { translateX: asideTo((aside * Math.min(width, pageWidth)) / 2) },
              { translateY: downTo(down * height) },
              {
                rotate: fall.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 360}deg`] }),
              },
            ],
          }}
        />
      ))}
    </View>
  );
}
