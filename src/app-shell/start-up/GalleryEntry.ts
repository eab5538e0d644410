import { lazy } from 'react';
import { Platform } from 'react-native';

import { loadAllTexts } from '@/language/loadAllTexts';

async function loadGallery() {
  const [{ GalleryScreen }] = await Promise.all([import('./GalleryScreen'), loadAllTexts()]);
  return { default: GalleryScreen };
}

/**
 * A gallery of the design system at the address "/gallery", in development only: the build leaves it out of the
 * released app.
 */
export const GalleryEntry =
  Platform.OS === 'web' && window.location.pathname === '/gallery' ? lazy(loadGallery) : undefined;
