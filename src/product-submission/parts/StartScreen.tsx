import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { PictureName } from '@/assets/pictures/pictures';
import { useKitMode } from '@/design-system/colors/colorMode';
import { fillIn } from '@/design-system/colors/readable';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { tones } from '@/design-system/colors/tones';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { BarcodeComponent } from '@/product-scanning/BarcodeComponent';
import type { BarcodeResult } from '@/product-scanning/barcodeQuery';

import { useStore } from '../addProductContext';
import { productOfBarcode, type StartOption } from '../addedProduct';
import { ProcessImage } from './ProcessImage';

const needs = ['p1', 'p2', 'p3'] as const;

/** The start of a submission: what is needed, how long it takes, and two ways to begin. */
export function StartScreen() {
  const t = useTranslate();
  const { begin, setProduct, setFlow } = useStore((state) => state);
  const [open, setOpen] = useState<StartOption>();
  const close = () => {
    // Begins anew, so that the result of a photo that is still being read is ignored.
    if (open) begin(open);
    setOpen(undefined);
  };
  const start = (option: StartOption) => () => {
    begin(option);
    setOpen(option);
  };
  const showMatches = useCallback(() => {
    setOpen(undefined);
    setFlow({ step: 'matches' });
  }, [setFlow]);
  const takeBarcode = useCallback(
    (ean: string, result: BarcodeResult) => {
      setProduct(productOfBarcode(ean, result));
      showMatches();
    },
    [setProduct, showMatches],
  );
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View centerH gap="xs">
          <Text type="text40BO" color="$textPrimary" center heading={1}>
            {t('addScreen.startScreen.title')}
          </Text>
          <Text type="text80R" color="$textNeutralHeavy" center>
            {t('addScreen.startScreen.subtitle')}
          </Text>
        </View>
        <Card gap="lg" padding="lg">
          {needs.map((need) => (
            <View key={need} row centerV gap="lg">
              <View center br="br100" bg={tones.success.ground} style={styles.tick}>
                <Icon name="success" size={16} color={tones.success.icon} />
              </View>
              <Text flex type="text70R" lineHeight={20}>
                {t(`addScreen.startScreen.${need}`)}
              </Text>
            </View>
          ))}
        </Card>
        <View row gap="lg">
          <StartButton
            picture="scan"
            icon="barcode"
            label={t('addScreen.barcode')}
            onPress={start('barcode')}
          />
          <StartButton
            picture="dummyProduct_front"
            icon="camera"
            label={t('addScreen.product')}
            onPress={start('photo')}
          />
        </View>
        <SemanticBox type="white" mx={0} message={t('addScreen.startScreen.boxTitle')}>
          <Text type="text80R" color="$textNeutralHeavy">
            {t('addScreen.startScreen.boxSubtitle')}
          </Text>
        </SemanticBox>
      </ScrollView>
      <SimpleModalNoScrollNoHeaderAdjustable
        isOpen={open === 'barcode'}
        onClose={close}
        label={t('addScreen.barcode')}
      >
        <BarcodeComponent mode="addProduct" getEAN={takeBarcode} />
      </SimpleModalNoScrollNoHeaderAdjustable>
      <SimpleModalFullScreen
        useSafeArea
        isOpen={open === 'photo'}
        onClose={close}
        label={t('addScreen.form.frontImage.label')}
      >
        <ProcessImage side="front" onPhotoTaken={showMatches} />
      </SimpleModalFullScreen>
    </>
  );
}

interface StartButtonProps {
  picture: PictureName;
  icon: IconName;
  label: string;
  onPress: () => void;
}

/** One of the two ways to begin. Both buttons look alike, because neither way is the better one. */
function StartButton({ picture, icon, label, onPress }: StartButtonProps) {
  const mode = useKitMode();
  return (
    <Card flex hidden padding={0} br="br60" shadow="sh20" onPress={onPress}>
      <View center padding="lg">
        <Image picture={picture} style={styles.picture} />
      </View>
      <View
        row
        center
        gap="md"
        paddingH="md"
        style={[styles.label, { backgroundColor: fillIn(mode, '$backgroundPrimaryHeavy', '$white') }]}
      >
        <Icon name={icon} color="$white" />
        <Text type="text70M" scale shrink center color="$white">
          {label}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 12, paddingBottom: 12 },
  tick: { width: 28, height: 28 },
  picture: { width: 120, height: 120 },
  label: { minHeight: 52 },
});
