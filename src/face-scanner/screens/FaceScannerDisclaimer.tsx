import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { storage } from '@/platform/storage/storage';

const acceptedKey = 'app.disclaimer';

/** What the scanner is, what it isn't, and what happens to the photos. */
export function FaceScannerDisclaimer() {
  const t = useTranslate();
  const { goBack } = useNavigation();
  const [isAccepted] = useState(() => storage.getBoolean(acceptedKey) === true);
  const accept = () => {
    storage.set(acceptedKey, true);
    goBack();
  };
  return (
    <Page
      isUnderHeader
      footer={
        !isAccepted && (
          <ActionBar>
            <Button flex size="large" label={t('faceScanner.accept')} onPress={accept} />
          </ActionBar>
        )
      }
    >
      <View gap="lg" marginH="pagePad">
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {t('faceScanner.disclaimerTitle')}
        </Text>
        <Card padding="lg">
          <TextBold thinBold lineHeight={24} text={t('faceScanner.disclaimer')} />
        </Card>
      </View>
    </Page>
  );
}
