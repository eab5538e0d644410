import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useColor } from '@/design-system/colors/colorMode';
import { View } from '@/design-system/kit/View';
import { onNativeDriver, useLessMotion } from '@/design-system/motion/reducedMotion';
import { useTranslate } from '@/language/useTranslate';

const beat = { toValue: 1, duration: 500, useNativeDriver: onNativeDriver };

/** Three dots that breathe one after the other; who wants no motion sees them stand. */
export function TypingIndicator() {
  const t = useTranslate();
  const paint = useColor();
  const isStill = useLessMotion();
  const [dots] = useState(() => [0, 150, 300].map((delay) => ({ delay, lit: new Animated.Value(0) })));
  useEffect(() => {
    if (isStill) return undefined;
    const loops = dots.map(({ delay, lit }) =>
      Animated.sequence([
        Animated.delay(delay),
        Animated.loop(
          Animated.sequence([Animated.timing(lit, beat), Animated.timing(lit, { ...beat, toValue: 0 })]),
        ),
      ]),
    );
    loops.forEach((loop) => loop.start());
    return () => loops.forEach((loop) => loop.stop());
  }, [dots, isStill]);
  return (
    <View row center style={{ height: 50 }} role="progressbar" aria-label={t('loading')}>
      {dots.map(({ delay, lit }) => (
        <Animated.View
          key={delay}
          style={{
            width: 8,
            height: 8,
            marginHorizontal: 4,
            borderRadius: 4,
            backgroundColor: paint('$iconPrimary'),
            opacity: isStill
              ? 0.4 + delay / 500
              : lit.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] }),
            transform: [{ translateY: lit.interpolate({ inputRange: [0, 1], outputRange: [0, -1] }) }],
          }}
        />
      ))}
    </View>
  );
}
