import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';

import { pictures, type PictureName } from '@/assets/pictures/pictures';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { useStyleMode } from '../colors/livePaint';
import type { BoxTokens } from './boxTokens';
import { boxStyle } from './View';

export interface ImageProps extends BoxTokens, Omit<CachedImageProps, keyof BoxTokens | 'tintColor'> {
  /** One of the app's own pictures, in place of a source. */
  picture?: PictureName;
  tint?: ColorToken;
}

/** A picture. Without `alt` it is decoration, and screen readers pass it by. */
export function Image({ style, tint, alt, picture, ...props }: ImageProps) {
  const [tokens, rest] = boxStyle(props, useStyleMode());
  const color = useColor();
  return (
    <CachedImage
      source={picture && (pictures[picture] as CachedImageProps['source'])}
      contentFit={picture && 'contain'}
      {...rest}
      // Labelled here, because in the browser expo-image gives `alt` only to the placeholder picture.
      accessibilityLabel={alt ?? ''}
      aria-hidden={alt ? undefined : true}
      tintColor={tint && color(tint)}
      style={[tokens, style]}
    />
  );
}
