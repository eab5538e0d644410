import { useEffect, useRef, useState, type CSSProperties } from 'react';

import { wantsLessMotion } from '../motion/reducedMotion';
import { useShownPicture } from './useShownPicture';
import { whenCalm } from './whenCalm';

export interface ThumbnailProps {
  source?: string | null;
  width: number;
  height?: number;
  contentFit?: 'contain' | 'cover';
  /** Where phones keep the picture; browsers decide that themselves. */
  cachePolicy?: 'disk' | 'memory';
}

/** The small picture in a row of a list: one element, where `CacheImage` takes half a dozen. */
export function Thumbnail({ source, width, height = width, contentFit = 'contain' }: ThumbnailProps) {
  const { address, onBroken } = useShownPicture(source);
  return (
    <Picture
      key={address}
      address={address}
      width={width}
      height={height}
      contentFit={contentFit}
      onError={onBroken}
    />
  );
}

/** The colours of the blur that other pictures show while they load. */
const blur = 'linear-gradient(135deg, #c4f5f8, #dadafa)';

/** One transparent pixel: browsers draw a border around an image without a source. */
const nothing = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/** Milliseconds; pictures that load faster don't fade in. */
const noticed = 200;

interface PictureProps {
  address: string;
  width: number;
  height: number;
  contentFit: 'contain' | 'cover';
  onError: () => void;
}

function Picture({ address, width, height, contentFit, onError }: PictureProps) {
  const element = useRef<HTMLImageElement>(null);
  const [shownAt] = useState(() => performance.now());

  // Loads the picture later while the list scrolls fast: the row may be gone by then.
  useEffect(
    () =>
      whenCalm(() => {
        if (element.current) element.current.src = address;
      }),
    [address],
  );

  function reveal() {
    const picture = element.current;
    if (!picture || picture.src === nothing) return;
    picture.style.backgroundImage = 'none';
    if (performance.now() - shownAt > noticed && !wantsLessMotion())
      picture.animate([{ opacity: 0 }, { opacity: 1 }], 300);
  }

  function giveUp() {
    // The placeholder can fail to load too, and browsers would draw a broken image.
    if (element.current) element.current.src = nothing;
    onError();
  }

  const look: CSSProperties = {
    width,
    height,
    flexShrink: 0,
    borderRadius: 6,
    objectFit: contentFit,
    backgroundImage: blur,
  };
  return (
    <img
      ref={element}
      src={nothing}
      alt=""
      draggable={false}
      decoding="async"
      style={look}
      onLoad={reveal}
      onError={giveUp}
    />
  );
}
