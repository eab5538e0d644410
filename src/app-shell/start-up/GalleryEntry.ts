import { lazy } from 'react';
import { Platform } from 'react-native';

import { loadAllTexts } from '@/language/loadAllTexts';

async function loadGallery() {
  const [{ GalleryScreen }] = await Promise.all([import('./GalleryScreen'), loadAllTexts()]);
  return { default: GalleryScreen };
}

/**
 * The design system at a glance, at an address of its own. The build leaves this file out of the app that users
 * get, and there is nothing at that address then.
 */
export const GalleryEntry =
  Platform.OS === 'web' && window.location.pathname === '/gallery' ? lazy(loadGallery) : undefined;
