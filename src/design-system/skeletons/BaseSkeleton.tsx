import { StyleSheet, View } from 'react-native';

import { useStyleMode } from '../colors/livePaint';
import { useLessMotion } from '../motion/reducedMotion';
import { defaultShimmer, shimmerPaint, type BaseSkeletonProps } from './shimmer';

/**
 * A placeholder that shimmers while content loads. The light moves by a CSS transform, which browsers animate off the
 * main thread, where the content is being prepared.
 */
export function BaseSkeleton({ style, shimmerColors = defaultShimmer }: BaseSkeletonProps) {
  const mode = useStyleMode();
  const isStill = useLessMotion();
  const [first, second, third] = shimmerColors.map((token) => shimmerPaint(token, mode));
  const wave = `${first}, ${second}, ${third}, ${second}, ${first}`;
  if (isStill) return <View style={[styles.block, light(wave), style]} />;
  return (
    <View style={[styles.block, style, styles.clipped]}>
      <View style={[styles.sheet, light(`${wave}, ${second}, ${third}, ${second}, ${first}`)]} />
    </View>
  );
}

const light = (colors: string) => ({ backgroundImage: `linear-gradient(100deg, ${colors})` }) as object;

const styles = StyleSheet.create({
  block: { borderRadius: 4 },
  clipped: { overflow: 'hidden' },
  sheet: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: '200%',
    ...({
      animationKeyframes: [
        { '0%': { transform: 'translateX(-50%)' }, '100%': { transform: 'translateX(0)' } },
      ],
      animationDuration: '1800ms',
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    } as object),
  },
});
