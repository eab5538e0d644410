import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { Button } from '@/design-system/kit/Button';

import { FaceCameraOverlay } from './FaceCameraOverlay';
import { photoSizeOf, type FaceRegion } from './faceRegions';
import { PermittedCamera } from './PermittedCamera';
import { useShutter } from './useShutter';

interface FaceCameraProps {
  navigation: { goBack(): void };
  region: FaceRegion;
  /** Called with the path of the photo, which was cut to the region's form; the screen then closes. */
  onPhoto: (path: string) => void;
}

/** The screen that photographs one region of the face, for everybody who needs such a photo. */
export function FaceCamera({ navigation, region, onPhoto }: FaceCameraProps) {
  const t = useTranslate();
  const { top } = useHeaderOffset();
  const isFocused = useIsFocused();
  const [facing, setFacing] = useState<'front' | 'back'>('front');
  const { camera, capture, choose } = useShutter({
    output: photoSizeOf(region),
    onPhoto({ path }) {
      onPhoto(path);
      navigation.goBack();
    },
  });
  return (
    <Page isFixed>
      {/* The camera is off while another screen lies above this one. */}
      {isFocused && (
        <PermittedCamera
          ref={camera}
          facing={facing}
          region={region}
          instead={
            <Button
              outline
              selfCenter
              marginB="3xl"
              icon="upload"
              label={t('globalModals.uploadPhoto')}
              onPress={() => void choose()}
            />
          }
        >
          <FaceCameraOverlay
            region={region}
            topOffset={top}
            onCapture={capture}
            onTurn={() => setFacing(facing === 'front' ? 'back' : 'front')}
          />
        </PermittedCamera>
      )}
    </Page>
  );
}
