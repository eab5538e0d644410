import { useState } from 'react';
import Svg, { Path } from 'react-native-svg';

import { useColor, useKitMode } from '../colors/colorMode';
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
  color = 'white',
  strokeWidth = 3,
  width = 200,
  height = 400,
}: SwirlSeparatorProps) {
  const paint = useColor();
  // In the dark a full white line would be the loudest thing on the page.
  const opacity = useKitMode() === 'dark' ? 0.25 : 1;
  const [path] = useState(() => swirlPath(width, height));
  return (
    <View selfCenter aria-hidden style={{ width, height, opacity, zIndex: -10 }}>
      <Svg width={width} height={height}>
        <Path d={path} fill="none" stroke={paint(color)} strokeWidth={strokeWidth} />
      </Svg>
    </View>
  );
}
