import type { ReactNode } from 'react';
import Svg, { Circle } from 'react-native-svg';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { View } from '../kit/View';
import { ringShape } from './ringShape';

interface ProgressRingProps {
  /** How far it is filled, in per cent, from the top clockwise. */
  value: number;
  size?: number;
  thickness?: number;
  color?: ColorToken;
  track?: ColorToken;
  /** Content in the middle of the ring. */
  children?: ReactNode;
}

/** A share, drawn as a ring that screen readers pass by: the figure itself belongs in its middle or beside it. */
export function ProgressRing({
  value,
  size = 70,
  thickness = 5.6,
  color = '$iconSuccessLight',
  track = '$backgroundNeutralMedium',
  children,
}: ProgressRingProps) {
  const paint = useColor();
  const { circle, length, fromTop } = ringShape(size, thickness);
  const filled = (length * Math.min(Math.max(value, 0), 100)) / 100;
  return (
    <View center style={{ width: size, height: size }}>
      <View fill aria-hidden>
        <Svg width={size} height={size}>
          <Circle {...circle} stroke={paint(track)} />
          {filled > 0 && (
            <Circle
              {...circle}
              stroke={paint(color)}
              strokeLinecap="round"
              strokeDasharray={`${filled} ${length}`}
              transform={fromTop}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}
