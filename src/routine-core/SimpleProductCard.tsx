import type { ReactNode } from 'react';

import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface SimpleProduct {
  image?: string | null;
  name?: string | null;
  brand?: string | null;
}

interface SimpleProductCardProps extends SimpleProduct {
  addPadding?: boolean;
  /** Larger texts, for the routine player: they are read from an arm's length away. */
  isLarge?: boolean;
  /** Why the product isn't for the user: beside the brand in rows of one height, else below the name. */
  warning: ReactNode;
}

/** The picture, brand and name of a product in one short row. */
export function SimpleProductCard({
  image,
  name,
  brand,
  addPadding = true,
  isLarge = false,
  warning,
}: SimpleProductCardProps) {
  return (
    <View flex row centerV gap="lg" paddingV={addPadding ? 'lg' : undefined}>
      <Thumbnail source={image} width={isLarge ? 40 : 25} />
      <View flex>
        <View row centerV gap="md">
          <Text
            shrink
            type={isLarge ? 'text80R' : 'text90R'}
            color={isLarge ? '$textNeutralHeavy' : '$textNeutral'}
            numberOfLines={1}
            // When brand and warning don't fit beside each other, the brand is cut off.
            style={{ flexShrink: 1000 }}
          >
            {brand}
          </Text>
          {isLarge && warning}
        </View>
        <Text type={isLarge ? 'text70M' : 'text80M'} numberOfLines={1}>
          {name}
        </Text>
        {!isLarge && warning}
      </View>
    </View>
  );
}
