import type { ComponentType } from 'react';

/** One subject of the gallery: a file of its own that shows it in every state. */
export interface GalleryPage {
  title: string;
  Examples: ComponentType;
}
