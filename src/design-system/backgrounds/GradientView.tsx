import { LinearGradient } from 'expo-linear-gradient';
import { memo, useMemo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useColor, useKitMode } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import type { GradientName } from './gradientMixes';
import {
  generateDualGradient,
  generateTopGradient,
  namedGradient,
  type Gradient,
  type GradientDirection,
} from './gradients';

interface GradientViewProps {
  gradient?: GradientName;
  /** A colour that fades out downwards. */
  mainColor?: ColorToken;
  /** Start and end of a gradient between two colours; together they override `mainColor` and `gradient`. */
  firstColor?: ColorToken;
  secondColor?: ColorToken;
  direction?: GradientDirection;
  extraStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Children on a ground of several colours that follow the colour mode. */
export const GradientView = memo(function GradientView({
  gradient = 'gradientMixNoYellowReversed',
  mainColor,
  firstColor,
  secondColor,
  direction,
  extraStyle,
  children,
}: GradientViewProps) {
  const mode = useKitMode();
  const paint = useColor();
  const { colors, locations, start, end } = useMemo(() => {
    if (firstColor && secondColor)
      return generateDualGradient(firstColor, secondColor, paint, direction, mode);
    return mainColor ? generateTopGradient(mainColor, paint) : namedGradient(gradient, paint, mode);
  }, [firstColor, secondColor, mainColor, gradient, direction, paint, mode]) satisfies Gradient;
  return (
    <LinearGradient
      colors={colors as [string, string]}
      locations={locations as [number, number] | undefined}
      start={[...start]}
      end={[...end]}
      dither={false}
      style={[{ flex: 1 }, extraStyle]}
    >
      {children}
    </LinearGradient>
  );
});
