import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useStyleMode } from '../colors/livePaint';
import { useLessMotion } from '../motion/reducedMotion';
import { defaultShimmer, shimmerPaint, type BaseSkeletonProps } from './shimmer';

/** One shared animation for all skeletons, which runs while any is mounted. */
const sweep = new Animated.Value(0);
let shown = 0;
let clock: Animated.CompositeAnimation | undefined;

function useSweep(isStill: boolean) {
  useEffect(() => {
    if (isStill) return;
    shown += 1;
    if (shown === 1) {
      const once = Animated.timing(sweep, {
        toValue: 1,
        duration: 1800,
        easing: Easing.linear,
        useNativeDriver: true,
      });
      clock = Animated.loop(once);
      clock.start();
    }
    return () => {
      shown -= 1;
      if (shown === 0) clock?.stop();
    };
  }, [isStill]);
}

export function BaseSkeleton({ style, shimmerColors = defaultShimmer }: BaseSkeletonProps) {
  const mode = useStyleMode();
  const isStill = useLessMotion();
  useSweep(isStill);
  const [first, second, third] = shimmerColors.map((token) => shimmerPaint(token, mode)) as [
    string,
    string,
    string,
  ];
  const [width, setWidth] = useState(0);
  // In points, because the native driver doesn't support per cent.
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.block, { backgroundColor: first }, style, styles.clipped]}
    >
      <Animated.View style={[styles.light, { transform: [{ translateX: isStill ? 0 : translateX }] }]}>
        <LinearGradient
          colors={[first, second, third, second, first, second, third, second, first]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: 4 },
  clipped: { overflow: 'hidden' },
  light: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '200%' },
});
