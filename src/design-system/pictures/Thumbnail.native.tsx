import { CacheImage } from './CacheImage';
import type { ThumbnailProps } from './Thumbnail';

export const Thumbnail = ({
  source,
  width,
  height = width,
  contentFit = 'contain',
  cachePolicy,
}: ThumbnailProps) => (
  <CacheImage
    source={source}
    contentFit={contentFit}
    cachePolicy={cachePolicy}
    recyclingKey={source}
    style={{ width, height, borderRadius: 6 }}
  />
);
