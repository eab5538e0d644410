import { Image } from 'react-native';

import { inBackground } from '@/platform/crash-reports/inBackground';

/** Prefetches pictures from the web; those that are part of the phone app are numbers and are skipped. */
export function preloadImages(images: readonly unknown[]): void {
  const addresses = images
    .map((image) => (typeof image === 'object' ? (image as { uri?: string } | null)?.uri : image))
    .filter((address) => typeof address === 'string');
  inBackground(Promise.all(addresses.map((address) => Image.prefetch(address))), 'Image preload error');
}
