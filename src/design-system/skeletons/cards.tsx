import type { StyleProp, ViewStyle } from 'react-native';

import { useScreenMetrics } from '@/platform/device/screen';

import { View, type ViewProps } from '../kit/View';
import { ImageSkeleton, TextLineSkeleton } from './blocks';

const Frame = (props: ViewProps) => <View bg="$backgroundNeutralLight" br="br60" aria-hidden {...props} />;

interface CardSkeletonProps {
  style?: StyleProp<ViewStyle>;
  imageHeight?: number;
  width?: number;
  imageWidth?: number;
}

export function CardSkeleton({ style, imageHeight = 150, width, imageWidth }: CardSkeletonProps) {
  const { w } = useScreenMetrics();
  const inner = imageWidth ?? w(35);
  return (
    <Frame centerH padding="lg" gap="lg" style={[{ width: width ?? w(40) }, style]}>
      <ImageSkeleton width={inner} height={imageHeight} />
      <TextLineSkeleton lines={2} width={inner} gap={8} />
    </Frame>
  );
}

interface ListItemSkeletonProps {
  style?: StyleProp<ViewStyle>;
  imageSize?: number;
  rounded?: boolean;
}

const TwoLines = () => (
  <>
    <TextLineSkeleton width="80%" />
    <TextLineSkeleton width="60%" lineHeight={12} />
  </>
);

export function ListItemSkeleton({ style, imageSize = 60, rounded = false }: ListItemSkeletonProps) {
  return (
    <Frame row centerV padding="lg" gap="lg" style={style}>
      <ImageSkeleton width={imageSize} height={imageSize} rounded={rounded} />
      <View flex gap="md">
        <TwoLines />
      </View>
    </Frame>
  );
}

export function ListItemSkeletonBox({ style, imageSize = 60, rounded = false }: ListItemSkeletonProps) {
  return (
    <Frame padding="lg" paddingB="xl" gap="lg" style={style}>
      <ImageSkeleton width="100%" height={imageSize} rounded={rounded} />
      <View gap="md">
        <TwoLines />
      </View>
    </Frame>
  );
}

interface TextSkeletonProps {
  style?: StyleProp<ViewStyle>;
  lines?: number;
}

export function ContentSkeleton({ style, lines = 4 }: TextSkeletonProps) {
  return (
    <Frame padding="xl" gap="md" style={style}>
      <TextLineSkeleton width="40%" lineHeight={24} />
      <TextLineSkeleton lines={lines} lineHeight={14} gap={8} />
    </Frame>
  );
}

export function TemplateRowSkeleton({ style, lines = 3 }: TextSkeletonProps) {
  return (
    <Frame gap="md" style={style}>
      <ListItemSkeleton />
      <View paddingH="lg" paddingB="lg" gap="lg">
        <TextLineSkeleton lines={lines} lineHeight={14} gap={8} />
        <View row spread gap="xl">
          <TextLineSkeleton width={80} lineHeight={24} />
          <TextLineSkeleton width={80} lineHeight={24} />
        </View>
      </View>
    </Frame>
  );
}
