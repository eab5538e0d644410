import { StyleSheet, View } from 'react-native';

import { useStyleMode } from '../colors/livePaint';
import { useLessMotion } from '../motion/reducedMotion';
import { defaultShimmer, shimmerPaint, type BaseSkeletonProps } from './shimmer';

/** A blank shape that shimmers where content is on its way. The browser moves the light by itself. */
export function BaseSkeleton({ style, shimmerColors = defaultShimmer }: BaseSkeletonProps) {
  const mode = useStyleMode();
  const isStill = useLessMotion();
  const [first, second, third] = shimmerColors.map((token) => shimmerPaint(token, mode));
  const light = {
    backgroundImage: `linear-gradient(100deg, ${first}, ${second}, ${third}, ${second}, ${first})`,
  };
  return <View style={[styles.block, light as object, !isStill && styles.sweep, style]} />;
}

const styles = StyleSheet.create({
  block: { borderRadius: 4, ...({ backgroundSize: '200% 100%' } as object) },
  sweep: {
    animationKeyframes: [{ '0%': { backgroundPosition: '200% 0' }, '100%': { backgroundPosition: '0 0' } }],
    animationDuration: '1800ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as object,
});
