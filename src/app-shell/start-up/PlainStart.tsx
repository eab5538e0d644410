import { useTranslate } from '@/app-shell/language/useTranslate';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

export function PlainStart() {
  const t = useTranslate();
  return (
    <View flex center gap="lg" padding="pagePad" bg="$backgroundDefault">
      <Image picture="logo" style={{ width: 96, height: 96 }} />
      <Text type="text50M">Velora</Text>
      <Text type="text70R" color="$textNeutralHeavy" center>
        {t('shareApp.subtitle')}
      </Text>
    </View>
  );
}
