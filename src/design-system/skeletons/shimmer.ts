import type { StyleProp, ViewStyle } from 'react-native';

import { colorIn, type ColorMode, type ColorToken } from '../colors/colorTable';
import { livePaint } from '../colors/livePaint';
import { withAlpha } from '../colors/withAlpha';

export interface BaseSkeletonProps {
  style?: StyleProp<ViewStyle>;
  shimmerColors?: readonly [ColorToken, ColorToken, ColorToken];
}

export const defaultShimmer = [
  '$backgroundGeneralMedium',
  '$backgroundPrimaryMedium',
  '$backgroundNeutralLight',
] as const;

/** On the dark page the full colours would outshine the content that is on its way. */
const lightOf = (mode: ColorMode, token: ColorToken) =>
  mode === 'dark' ? withAlpha(colorIn(mode, token), 0.4) : colorIn(mode, token);

export const shimmerPaint = (token: ColorToken, mode: ColorMode): string =>
  livePaint(`shimmer-${token}`, (now) => lightOf(now, token), mode);
