import Svg, { Path } from 'react-native-svg';

import { useStyleMode } from '../colors/livePaint';
import type { IconProps } from './Icon';
import { paintsIn } from './styler';
import { useIconPath } from './useIconPath';

export function Icon({ size = 20, color = '$iconNeutral', tint, 'aria-label': label, ...asset }: IconProps) {
  const path = useIconPath(asset);
  const paints = paintsIn(useStyleMode());
  const fill = tint ?? paints.color(color);
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 256 256"
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
    >
      <Path d={path} fill={fill} />
    </Svg>
  );
}
