import { useRoute } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** "ProductDetails" reads "Product details". */
const readable = (route: string) =>
  route
    .replace(/(Screen|Tab)$/, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/ ([A-Z])(?=[a-z])/g, (letter) => letter.toLowerCase());

/** Holds the place of a screen that is still to come, so that every route already leads somewhere. */
export function PlainScreen() {
  const t = useTranslate();
  const { name } = useRoute();

  return (
    <View flex center gap="lg" padding="pagePad" bg={useGetBackgroundColor()}>
      <Text type="heading" center heading={1}>
        {readable(name)}
      </Text>
      <Text center color="$textNeutral">
        {t('footers.videos.nullCase')}
      </Text>
    </View>
  );
}
