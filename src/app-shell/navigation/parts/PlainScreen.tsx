import { useNavigation, useRoute } from '@react-navigation/native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { logout } from '@/app-shell/session/logout';
import { Button } from '@/design-system/kit/Button';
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
  const navigation = useNavigation();

  return (
    <View flex center gap="lg" padding="pagePad" bg="$backgroundDefault">
      <Text type="heading" center heading={1}>
        {readable(name)}
      </Text>
      <Text center color="$textNeutral">
        {t('footers.videos.nullCase')}
      </Text>
      {name === 'Settings' && (
        <Button outline icon="logout" label={t('settingspage.logout')} onPress={() => void logout()} />
      )}
      {name === 'ProfileTab' && (
        <Button
          outline
          icon="settings"
          label={t('navbar.appSettings')}
          onPress={() => navigation.navigate('ProfileStack', { screen: 'Settings' })}
        />
      )}
    </View>
  );
}
