import type { GalleryPage } from '@/design-system/gallery/GalleryPage';

import { longList } from './longList';
import { productRows } from './productRows';
import { productSummaries } from './productSummaries';

export const productCardPages: readonly GalleryPage[] = [productRows, productSummaries, longList];
