import { useState } from 'react';
import Svg, { Path } from 'react-native-svg';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { View } from '../kit/View';
import { swirlPath } from './swirlPath';

interface SwirlSeparatorProps {
  color?: ColorToken;
  strokeWidth?: number;
  width?: number;
  height?: number;
}

/** A drawn line between two sections of a screen; no two are alike. */
export function SwirlSeparator({
  color = '$white',
  strokeWidth = 3,
  width = 200,
  height = 400,
}: SwirlSeparatorProps) {
  const paint = useColor();
  const [path] = useState(() => swirlPath(width, height));
  return (
    <View selfCenter aria-hidden style={{ width, height, zIndex: -10 }}>
      <Svg width={width} height={height}>
        <Path d={path} fill="none" stroke={paint(color)} strokeWidth={strokeWidth} />
      </Svg>
    </View>
  );
}
