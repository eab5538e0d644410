import { Image, type ImageProps } from 'expo-image';

import { useShownPicture } from './useShownPicture';

export interface CacheImageProps extends Omit<ImageProps, 'source'> {
  source?: string | null;
}

const blurhash = 'e9OEew8i0.=gv~3y}9imIr${BN+gkoo@kPcWFZw5xsIuw4oyE5Na%Z';

/** A picture from an address, cached on the device. A blur stands in while it loads, a placeholder if that fails. */
export function CacheImage({ source, contentFit, resizeMode, alt, onError, ...props }: CacheImageProps) {
  const { address, onBroken } = useShownPicture(source);
  return (
    <Image
      transition={300}
      placeholder={{ blurhash }}
      {...props}
      // Labelled here, because in the browser expo-image gives `alt` only to the placeholder picture.
      accessibilityLabel={alt ?? ''}
      source={address}
      onError={(event) => {
        onBroken();
        onError?.(event);
      }}
      contentFit={contentFit ?? (resizeMode as ImageProps['contentFit']) ?? 'cover'}
    />
  );
}
