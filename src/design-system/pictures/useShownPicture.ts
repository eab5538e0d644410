import { useEffect, useState } from 'react';

import { onNetworkChange } from '@/platform/network/network';
import { missingLink } from '@/platform/pictures/missingLink';

/** Whether a picture can be loaded: from the web, from a file on this device (a blob in a browser) or a data URL. */
export const isValidImageSource = (source: unknown): source is string =>
  typeof source === 'string' && /^(http|file:\/\/|blob:|data:)/.test(source);

/**
 * The address to show for a picture: that of a placeholder if the picture has none or can't be loaded. A picture that
 * failed offline is loaded again once the network is back.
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
