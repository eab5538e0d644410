import { useScreenMetrics } from '@/platform/device/screen';

import { GradientStaticBackground } from '../backgrounds/GradientStaticBackground';
import { SwirlSeparator } from '../page/SwirlSeparator';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { BoxSkeleton, ImageSkeleton, TextLineSkeleton } from './blocks';

const boxes = (count: number, height: number) =>
  Array.from({ length: count }, (_, index) => <BoxSkeleton key={index} width="100%" height={height} />);

export const HeadingHomeSkeleton = () => (
  <View flex row centerV gap="sm">
    <ImageSkeleton rounded width={45} height={45} />
    <View flex gap="md">
      <TextLineSkeleton width="80%" lineHeight={12} />
      <TextLineSkeleton width="50%" />
    </View>
  </View>
);

export const DailySummarySkeleton = () => (
  <View centerH gap="lg" marginH="pagePad">
    <BoxSkeleton width="60%" height={40} />
    <BoxSkeleton width="30%" height={10} />
    <View row gap="lg" style={{ width: '100%' }}>
      <BoxSkeleton width="50%" height={70} />
      <BoxSkeleton width="45%" height={70} />
    </View>
    {boxes(5, 48)}
  </View>
);

export const IconCardSkeleton = () => (
  <BoxSkeleton style={{ height: 66, borderRadius: 14, marginHorizontal: 12 }} />
);

export function FeatureScrollSkeleton() {
  const { w } = useScreenMetrics();
  return (
    <View centerH gap="lg" marginH="pagePad">
      <BoxSkeleton width={w(90)} height={100} />
      <TextLineSkeleton width="80%" lineHeight={14} />
    </View>
  );
}

export function HomeScreenSkeleton() {
  const { top } = useInsets();
  return (
    <View flex gap="xl" bg="$backgroundGeneralLight" hidden aria-hidden style={{ paddingTop: top }}>
      <GradientStaticBackground />
      <View row spread gap="sm" margin="pagePad">
        <HeadingHomeSkeleton />
        <View row gap="sm">
          <ImageSkeleton width={45} height={45} />
          <ImageSkeleton width={45} height={45} />
        </View>
      </View>
      <View marginH="pagePad" gap="lg">
        <TextLineSkeleton lineHeight={24} />
        <View row gap="lg">
          <BoxSkeleton width={140} height={100} />
          <BoxSkeleton width={140} height={100} />
          <BoxSkeleton width={140} height={100} />
        </View>
      </View>
      <View marginH="pagePad">
        <BoxSkeleton width="100%" height={100} />
      </View>
      <SwirlSeparator height={50} />
      <View centerH gap="lg" marginH="pagePad">
        <BoxSkeleton width="60%" height={60} />
        {boxes(6, 40)}
      </View>
    </View>
  );
}
