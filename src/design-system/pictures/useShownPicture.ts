import { useEffect, useState } from 'react';

import { onNetworkChange } from '@/platform/network/network';
import { missingLink } from '@/platform/pictures/missingLink';

/** An address of the web, of a file on this device (which a browser calls a blob), or the picture itself. */
export const isValidImageSource = (source: unknown): source is string =>
  typeof source === 'string' && /^(http|file:\/\/|blob:|data:)/.test(source);

/**
 * The address to show for a picture: the missing picture stands in for one that has none or can't be loaded.
 * What failed without a network is tried again with one.
 */
export function useShownPicture(source: string | null | undefined) {
  const [broken, setBroken] = useState<string>();
  const wanted = isValidImageSource(source) ? source : undefined;
  const isBroken = wanted !== undefined && wanted === broken;
  useEffect(() => {
    if (!isBroken) return undefined;
    return onNetworkChange(({ isReachable }) => isReachable && setBroken(undefined));
  }, [isBroken]);
  return { address: wanted && !isBroken ? wanted : missingLink, onBroken: () => setBroken(wanted) };
}
