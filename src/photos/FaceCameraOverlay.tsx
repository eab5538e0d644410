import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import { faceScannerImages, type FaceRegion } from './faceRegions';

interface FaceCameraOverlayProps {
  region: FaceRegion;
  /** How far the header covers the live picture. */
  topOffset: number;
  onCapture: () => Promise<void>;
  onTurn: () => void;
}

/** Over the live picture: where to hold the face, the shutter, and the way to the other camera. */
export function FaceCameraOverlay({ region, topOffset, onCapture, onTurn }: FaceCameraOverlayProps) {
  const t = useTranslate();
  const shade = useColor()('black', 0.65);
  const [isBusy, setBusy] = useState(false);
  const capture = async () => {
    setBusy(true);
    await onCapture();
    setBusy(false);
  };
  return (
    <View fill centerH gap="lg" padding="lg" style={{ paddingTop: topOffset + 8 }}>
      <View padding="lg" br="br40" style={{ backgroundColor: shade }}>
        <Text center type="text80M" color="white">
          {t('faceScanner.cameraInstructions')}
        </Text>
      </View>
      <View flex pointerEvents="none" style={{ alignSelf: 'stretch' }}>
        <Image picture={faceScannerImages[region]} style={{ flex: 1 }} />
      </View>
      <View row center marginB="xl" style={{ alignSelf: 'stretch' }}>
        <TouchableOpacity
          center
          role="button"
          br="br100"
          aria-label={t('globalModals.takePhoto')}
          disabled={isBusy}
          aria-disabled={isBusy}
          onPress={() => void capture()}
          style={{ width: 84, height: 84, backgroundColor: shade, borderWidth: 3, borderColor: 'white' }}
        >
          <Icon name="camera" size={46} color="white" />
        </TouchableOpacity>
        <TouchableOpacity
          center
          role="button"
          br="br100"
          aria-label={t('controls.otherCamera')}
          onPress={onTurn}
          style={{ position: 'absolute', right: 0, width: 52, height: 52, backgroundColor: shade }}
        >
          <Icon name="refresh" size={26} color="white" />
        </TouchableOpacity>
      </View>
    </View>
  );
}
