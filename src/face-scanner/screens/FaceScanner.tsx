import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { faceRegions, type FaceRegion } from '@/photos/faceRegions';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useEntered } from '@/platform/storage/useEntered';
import { simpleClick } from '@/server-access/reporting/clicks';

import { analyzePhotos, beginScan } from '../faceAnalyses';
import { addFacePhoto, removeFacePhoto } from '../facePhotoFiles';
import { faceScanStore, uploadedPhotos } from '../faceScanStore';
import { PhotoCell } from '../parts/PhotoCell';
import { remindOfNextScan } from '../rescanReminder';
import type { FaceScannerRoutes } from '../routes';

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceScanner'>;

/** Photos of the face, region by region, and the button that has them judged. */
export function FaceScanner({ navigation, route: { params } }: Props) {
  const t = useTranslate();
  const photos = faceScanStore((state) => state.photos);
  const fromOnboarding = Boolean(params?.from_onboarding);

  const openGuide = () => {
    simpleClick('faceScanner_instructions');
    navigation.navigate('FaceScannerInstructions');
  };
  // The photos are kept on the device too, because a reload empties the store.
  const [kept, keep] = useEntered<typeof photos>('facePhotos', {});
  const begin = useEffectEvent(() => {
    beginScan();
    faceScanStore.setState({ photos: kept });
    if (fromOnboarding) openGuide();
  });
  useEffect(() => begin(), []);
  useEffect(() => keep(uploadedPhotos(photos)), [keep, photos]);

  const pressCell = (region: FaceRegion) => {
    const photo = photos[region];
    if (photo?.hasFailed) return void addFacePhoto(region, photo.local_uri);
    simpleClick(`faceScanner_photo_${region}`);
    navigation.navigate('FaceDetector', { region });
  };
  const analyze = () => {
    inBackground(remindOfNextScan(), 'Nobody is reminded of the next scan');
    if (analyzePhotos())
      navigation.replace('FaceScannerResults', { fromOnboarding, reanalyze: Boolean(params?.reanalyze) });
  };

  return (
    <Page
      footer={
        <ActionBar>
          <View flex gap="xs">
            <Button
              size="large"
              icon="sparkle"
              iconRight
              label={t('faceScanner.analyze')}
              onPress={analyze}
            />
            <Button
              ghost
              size="small"
              label={t('settingspage.terms')}
              onPress={() => {
                simpleClick('faceScanner_disclaimer');
                navigation.navigate('FaceScannerDisclaimer');
              }}
            />
          </View>
        </ActionBar>
      }
    >
      <Section title={t('faceScanner.yourPhotos')} marginH="pagePad">
        <Card gap="md">
          <Text type="text80R" color="$textNeutralHeavy">
            {t('faceScanner.instructions')}
          </Text>
          <View row>
            <Button
              size="small"
              outline
              icon="next"
              iconRight
              label={t('faceScanner.instructionScreen.howTo')}
              onPress={openGuide}
            />
          </View>
        </Card>
        <View row wrap center style={{ gap: 9 }}>
          {faceRegions.map((region) => (
            <PhotoCell
              key={region}
              region={region}
              photo={photos[region]}
              onPress={() => pressCell(region)}
              onDelete={() => removeFacePhoto(region)}
            />
          ))}
        </View>
      </Section>
    </Page>
  );
}
