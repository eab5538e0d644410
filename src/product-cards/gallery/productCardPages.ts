import type { GalleryPage } from '@/design-system/gallery/GalleryPage';

import { longList } from './longList';
import { productRows } from './productRows';
import { productSummaries } from './productSummaries';
import { savingProducts } from './savingProducts';

export const productCardPages: readonly GalleryPage[] = [
  productRows,
  productSummaries,
  savingProducts,
  longList,
];
