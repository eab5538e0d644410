import type { ReactNode } from 'react';
import type { Animated } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useColor } from '../colors/colorMode';
import { View } from '../kit/View';
import { AnimatedCircle } from './AnimatedCircle';
import { ringShape } from './ringShape';

interface CountdownRingProps {
  /**
   * The share of the time that is left, from 1 to 0: animated, so that the ring moves without being rendered again.
   */
  left: Animated.Value;
  size: number;
  thickness?: number;
  /** Content in the middle of the ring. */
  children?: ReactNode;
}

/** Time that runs out. The figure in the middle says it to those who don't see the ring. */
export function CountdownRing({ left, size, thickness = 16, children }: CountdownRingProps) {
  const paint = useColor();
  const { circle, length, fromTop } = ringShape(size, thickness);
  return (
    <View center style={{ width: size, height: size }}>
      <View fill aria-hidden>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={paint('$overlayImage')} />
          <AnimatedCircle
            {...circle}
            stroke={paint('$textDarkBlue')}
            strokeLinecap="round"
            strokeDasharray={`${length} ${2 * length}`}
            // In the end the line is moved beyond its beginning, so that its round cap disappears too.
            strokeDashoffset={left.interpolate({ inputRange: [0, 1], outputRange: [length + thickness, 0] })}
            transform={fromTop}
          />
        </Svg>
      </View>
      {children}
    </View>
  );
}
