import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton, ImageSkeleton, TextLineSkeleton } from '@/design-system/skeletons/blocks';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { useColumnInset, useScreenMetrics } from '@/platform/device/screen';

/** The skeleton of the product screen, for a product of which only the id is known yet. */
export function ProductDetailsSkeleton() {
  const { top } = useHeaderOffset();
  const inset = useColumnInset();
  const { w } = useScreenMetrics();
  return (
    <View aria-busy gap={20} style={{ paddingTop: top, paddingHorizontal: inset + 12 }}>
      <View centerH gap="md" marginT="lg">
        <BoxSkeleton width={120} height={36} borderRadius={18} />
        <BoxSkeleton width="70%" height={24} borderRadius={4} />
        <View
          row
          centerV
          rounded
          gap="sm"
          bg="$backgroundDefaultLight"
          padding="md"
          style={{ width: '100%', height: 185 }}
        >
          <ImageSkeleton width={w(25)} height={w(25)} borderRadius={6} />
          <View flex>
            <TextLineSkeleton lines={3} />
          </View>
        </View>
      </View>
      <ListItemSkeleton style={{ height: 102 }} />
    </View>
  );
}
