import { filledIcons } from '@/assets/icons/filledIcons';
import { firstIcons } from '@/assets/icons/firstIcons';
import { laterIcons } from '@/assets/icons/laterIcons';
import { propertyIcons } from '@/assets/icons/propertyIcons';
import { pictures, type PictureName } from '@/assets/pictures/pictures';

import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Text } from '../../kit/Text';
import type { IconAsset } from '../../kit/useIconPath';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const group = (names: object, assetGroup: IconAsset['group']) =>
  Object.keys(names).map((name) => (
    <View key={name} center gap="xs" style={{ width: 72 }}>
      <Icon {...({ name, group: assetGroup } as IconAsset)} size={26} />
      <Text type="text100R" center numberOfLines={1}>
        {name}
      </Text>
    </View>
  ));

export const icons: GalleryPage = {
  title: 'Icons',
  Examples: () => (
    <>
      <Example name="icons" row>
        {group({ ...firstIcons, ...laterIcons }, 'icons')}
      </Example>
      <Example name="icons.filled" row>
        {group(filledIcons, 'icons.filled')}
      </Example>
      <Example name="icons.properties" row>
        {group(propertyIcons, 'icons.properties')}
      </Example>
      <Example name="png" row>
        {Object.keys(pictures).map((name) => (
          <Image key={name} picture={name as PictureName} style={{ width: 140, height: 120 }} />
        ))}
        <Image picture="icon_hollow" tint="$iconSuccess" style={{ width: 80, height: 80 }} />
      </Example>
    </>
  ),
};
