import type { PictureName } from '@/assets/pictures/pictures';

import { Image } from '../kit/Image';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface StateScreenActionProps {
  title?: string;
  subtitle?: string;
  asset?: PictureName;
}

/** In place of content that isn't there: a picture and ready texts. */
export function StateScreenAction({ title, subtitle, asset = 'emptyState' }: StateScreenActionProps) {
  return (
    <View flex centerH padding="pagePad">
      <Image picture={asset} style={{ width: 250, height: 250 }} />
      {!!title && (
        <Text type="text40BO" color="$textPrimary" center marginV="lg" heading={2}>
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text type="text70L" color="$textNeutral" center>
          {subtitle}
        </Text>
      )}
    </View>
  );
}
