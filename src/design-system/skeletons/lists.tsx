import type { ReactNode } from 'react';

import { useScreenMetrics } from '@/platform/device/screen';

import { View } from '../kit/View';
import type { SpaceToken } from '../tokens/spaces';
import { ImageSkeleton } from './blocks';
import { CardSkeleton, ListItemSkeleton, ListItemSkeletonBox } from './cards';

const times = (count: number, draw: () => ReactNode) =>
  Array.from({ length: count }, (_, index) => <View key={index}>{draw()}</View>);

const Items = ({ count, marginH }: { count: number; marginH: SpaceToken }) => (
  <View gap="md" marginH={marginH}>
    {times(count, () => (
      <ListItemSkeleton />
    ))}
  </View>
);

export const BrandSkeleton = () => <Items count={4} marginH="md" />;

export const BrandSkeletonHorizontal = () => (
  <View row gap="md">
    {times(4, () => (
      <ImageSkeleton
        rounded
        width={92}
        height={92}
        shimmerColors={['lightBlue60', 'violet60', 'lightBlue80']}
      />
    ))}
  </View>
);

export const ContentSkeletonList = () => <Items count={2} marginH="pagePad" />;

export function ContentSkeletonHorizontal({ size = 'normal' }: { size?: 'normal' | 'large' }) {
  const { w } = useScreenMetrics();
  const style = size === 'large' ? { width: w(80), height: w(40) } : { width: w(40) };
  return (
    <View row gap="lg">
      {times(3, () => (
        <ListItemSkeletonBox style={style} />
      ))}
    </View>
  );
}

export const ProductSkeleton = () => <Items count={4} marginH="pagePad" />;

export const ProductSkeletonHorizontal = () => (
  <View row spread gap="lg">
    {times(3, () => (
      <CardSkeleton />
    ))}
  </View>
);

export const ReviewPreviewSkeleton = () => (
  <View row wrap gap="md" center>
    {times(4, () => (
      <CardSkeleton />
    ))}
  </View>
);
