import { Thumbnail } from '@/design-system/components/Thumbnail';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

export interface SimpleProduct {
  image?: string | null;
  name?: string | null;
  brand?: string | null;
}

/** The least line that tells which product it is. */
export function SimpleProductCard({
  image,
  name,
  brand,
  addPadding = true,
}: SimpleProduct & { addPadding?: boolean }) {
  return (
    <View flex row centerV gap="lg" paddingV={addPadding ? 'lg' : undefined}>
      <Thumbnail source={image} width={25} />
      <View flex>
        <Text type="text90R" color="$textNeutral" numberOfLines={1}>
          {brand}
        </Text>
        <Text type="text80M" numberOfLines={1}>
          {name}
        </Text>
      </View>
    </View>
  );
}
