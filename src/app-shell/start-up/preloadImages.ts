import { Image } from 'react-native';

import { inBackground } from '@/platform/crash-reports/inBackground';

/** Fetches pictures before a screen needs them. Those that a phone's app brings along have numbers, not addresses. */
export function preloadImages(images: readonly unknown[]): void {
  const addresses = images
    .map((image) => (typeof image === 'object' ? (image as { uri?: string } | null)?.uri : image))
    .filter((address) => typeof address === 'string');
  inBackground(Promise.all(addresses.map((address) => Image.prefetch(address))), 'Image preload error');
}
