import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';

import type { ColorToken } from '../colors/colorTable';
import { useColor } from '../colors/colorMode';
import { useStyleMode } from '../colors/livePaint';
import type { BoxTokens } from './boxTokens';
import { boxStyle } from './View';

export interface ImageProps extends BoxTokens, Omit<CachedImageProps, keyof BoxTokens | 'tintColor'> {
  tint?: ColorToken;
}

/** A picture. Without `alt` it is decoration and screen readers pass it by. */
export function Image({ style, tint, alt, ...props }: ImageProps) {
  const [tokens, rest] = boxStyle(props, useStyleMode());
  const color = useColor();
  return (
    <CachedImage
      {...rest}
      alt={alt ?? ''}
      aria-hidden={alt ? undefined : true}
      tintColor={tint && color(tint)}
      style={[tokens, style]}
    />
  );
}
