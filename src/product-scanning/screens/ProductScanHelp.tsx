import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Page } from '@/design-system/page/Page';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';

const { front, ingredients } = settings.examplePhotos;

/** What to photograph for an analysis, and why to say more about the product. */
export function ProductScanHelp() {
  const t = useTranslate();
  return (
    <Page>
      <Card gap="lg" marginH="pagePad">
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {t('scanScreen.helpScreen.q1')}
        </Text>
        <Text center>{t('scanScreen.helpScreen.e1')}</Text>
        <View row center gap="md">
          {[front, ingredients].map((photo) => (
            <CacheImage key={photo} source={photo} contentFit="contain" style={photoSize} />
          ))}
        </View>
      </Card>
      <Card gap="lg" marginH="pagePad">
        <Text type="text50M" color="$textPrimary" center heading={2}>
          {t('scanScreen.helpScreen.q2')}
        </Text>
        <Text center>{t('scanScreen.helpScreen.e2')}</Text>
      </Card>
    </Page>
  );
}

const photoSize = { width: 150, height: 250, flexShrink: 1 };
