import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useColor } from '../colors/colorMode';
import { AnimatedCircle } from './AnimatedCircle';
import { ringShape } from './ringShape';

interface FillingRingProps {
  /** Milliseconds until the ring is full. */
  duration: number;
  /** Called while the ring fills, with its fill from 0 to 100. */
  onFill: (fill: number) => void;
  size?: number;
  thickness?: number;
}

export function FillingRing({ duration, onFill, size = 220, thickness = 20 }: FillingRingProps) {
  const color = useColor();
  const [fill] = useState(() => new Animated.Value(0));
  const report = useEffectEvent(onFill);

  useEffect(() => {
    const listener = fill.addListener(({ value }) => report(value));
    fill.setValue(0);
    const filling = Animated.timing(fill, {
      toValue: 100,
      duration,
      delay: 50,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    filling.start();
    return () => {
      filling.stop();
      fill.removeListener(listener);
    };
  }, [fill, duration]);

  const { circle, length, fromTop } = ringShape(size, thickness);
  return (
    <Svg width={size} height={size}>
      <Circle {...circle} stroke={color('$backgroundPrimaryMedium')} />
      <AnimatedCircle
        {...circle}
        stroke={
          fill.interpolate({
            inputRange: [0, 100],
            outputRange: [color('$violet'), color('$backgroundPrimaryHeavy')],
          }) as unknown as string
        }
        strokeLinecap="round"
        strokeDasharray={`${length} ${length}`}
        strokeDashoffset={fill.interpolate({ inputRange: [0, 100], outputRange: [length, 0] })}
        transform={fromTop}
      />
    </Svg>
  );
}
