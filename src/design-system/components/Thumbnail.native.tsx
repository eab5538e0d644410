import { CacheImage } from './CacheImage';
import type { ThumbnailProps } from './Thumbnail';

export const Thumbnail = ({ source, width, height = width, cachePolicy }: ThumbnailProps) => (
  <CacheImage
    source={source}
    contentFit="contain"
    cachePolicy={cachePolicy}
    recyclingKey={source}
    style={{ width, height, borderRadius: 6 }}
  />
);
