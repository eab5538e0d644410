import { lazy } from 'react';
import { Platform } from 'react-native';

/**
 * The design system at a glance, at an address of its own. metro.config.js leaves this file out of the app that
 * users get, and there is nothing at that address then.
 */
export const GalleryEntry =
  Platform.OS === 'web' && window.location.pathname === '/gallery'
    ? lazy(() => import('./GalleryScreen').then((module) => ({ default: module.GalleryScreen })))
    : undefined;
