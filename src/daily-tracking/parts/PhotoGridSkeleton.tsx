import { ImageSkeleton, TextLineSkeleton } from '@/design-system/skeletons/blocks';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

const numbers = [0, 1, 2];

/** A placeholder while the photo diary is loading. */
export function PhotoGridSkeleton() {
  const size = useScreenMetrics().w(95) / 3 - 20;
  return (
    <View gap="xl" marginH="pagePad">
      {numbers.map((day) => (
        <View key={day} gap="md">
          <TextLineSkeleton width={220} />
          <View row gap="lg">
            {numbers.map((photo) => (
              <ImageSkeleton key={photo} width={size} height={size} borderRadius={8} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
