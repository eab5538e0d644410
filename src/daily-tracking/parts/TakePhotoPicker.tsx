import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Picker } from '@/design-system/fields/Picker';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { faceRegions, faceScannerImages, type FaceRegion } from '@/photos/faceRegions';

/** Asks which part of the face the next photo is to show. */
export function TakePhotoPicker({ takePhoto }: { takePhoto: (region: FaceRegion) => void }) {
  const t = useTranslate();
  return (
    <Picker
      isSheet
      title={t('routines.photoTracker.add')}
      items={faceRegions.map((region) => ({ value: region, label: t(`faceScanner.photos.${region}`) }))}
      renderItem={({ value, label }) => (
        <View row centerV gap="lg" paddingV="sm">
          <Image picture={faceScannerImages[value]} style={{ width: 40, height: 40 }} />
          <Text type="text70R">{label}</Text>
        </View>
      )}
      onChange={takePhoto}
      renderInput={({ open }) => (
        <Button
          selfCenter
          size="small"
          bg="$backgroundDefaultLight"
          icon={{ group: 'icons.filled', name: 'plus' }}
          iconRight
          label={t('routines.photoTracker.add')}
          onPress={open}
        />
      )}
    />
  );
}
