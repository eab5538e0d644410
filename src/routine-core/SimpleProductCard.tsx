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
  /** For eyes an arm's length away. */
  isLarge?: boolean;
  /** Why the product isn't for the user: beside the brand in rows of one height, else below the name. */
  warning: ReactNode;
}

/** The least line that tells which product it is. */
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
            // Where both don't fit, the warning is to be read.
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
