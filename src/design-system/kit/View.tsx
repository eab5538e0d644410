import type { Ref } from 'react';
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';

import { useStyleMode } from '../colors/livePaint';
import { boxTokenNames, buildBoxStyle, type BoxTokens } from './boxTokens';
import { createStyler } from './styler';

export const boxStyle = createStyler<BoxTokens, object>(boxTokenNames, buildBoxStyle);

export interface ViewProps extends BoxTokens, Omit<NativeViewProps, keyof BoxTokens> {
  ref?: Ref<NativeView>;
}

export function View({ style, ...props }: ViewProps) {
  const [tokens, rest] = boxStyle(props, useStyleMode());
  return <NativeView {...rest} style={style ? [tokens, style] : tokens} />;
}
