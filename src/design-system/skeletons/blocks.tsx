import type { DimensionValue } from 'react-native';

import { View } from '../kit/View';
import { BaseSkeleton } from './BaseSkeleton';
import type { BaseSkeletonProps } from './shimmer';

interface TextLineSkeletonProps extends BaseSkeletonProps {
  width?: DimensionValue;
  lines?: number;
  lineHeight?: number;
  gap?: number;
}

export function TextLineSkeleton({
  width = '100%',
  lines = 1,
  lineHeight = 16,
  gap = 8,
  style,
  ...block
}: TextLineSkeletonProps) {
  return (
    <View>
      {Array.from({ length: lines }, (_, line) => (
        <BaseSkeleton
          key={line}
          {...block}
          style={[{ width, height: lineHeight, marginBottom: line < lines - 1 ? gap : 0 }, style]}
        />
      ))}
    </View>
  );
}

interface BoxSkeletonProps extends BaseSkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
}

/** A `style` replaces width, height and corner radius altogether. */
export function BoxSkeleton({ width, height, borderRadius = 12, style, ...block }: BoxSkeletonProps) {
  return <BaseSkeleton {...block} style={style ?? { width, height, borderRadius }} />;
}

interface ImageSkeletonProps extends BoxSkeletonProps {
  /** Makes the skeleton a circle, if it is as high as wide. */
  rounded?: boolean;
}

export function ImageSkeleton({
  width,
  height,
  rounded,
  borderRadius = 12,
  style,
  ...block
}: ImageSkeletonProps) {
  const radius = rounded && typeof width === 'number' ? width / 2 : borderRadius;
  return <BaseSkeleton {...block} style={[{ width, height, borderRadius: radius }, style]} />;
}
