import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/components/Page';
import { useHeaderOffset } from '@/design-system/components/useHeaderOffset';
import { cropPicture } from '@/design-system/crop/cropPicture';
import { Button } from '@/design-system/kit/Button';
import type { CameraHandle } from '@/platform/camera/Camera';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { pictureSource, type Picture } from '@/platform/pictures/pictureSource';
import { PermittedCamera } from '@/photos/PermittedCamera';
import { showActionError } from '@/server-access/toasts/toasts';

import { isFaceRegion, photoSizeOf } from '@/photos/faceRegions';
import { FaceCameraOverlay } from '@/photos/FaceCameraOverlay';
import { usePictureHeader } from '../parts/usePictureHeader';
import { useSavePhotoLog } from '../photoWrites';
import type { TrackingRoutes } from '../routes';

type TakeFacePhotoScreenProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'TakeFacePhotoScreen'
>;

/** Takes a photo of one region of the face, which is then cut to the region's form. */
export function TakeFacePhotoScreen({ navigation, route: { params } }: TakeFacePhotoScreenProps) {
  const t = useTranslate();
  const region = isFaceRegion(params?.region) ? params.region : 'full_front';
  const { top } = useHeaderOffset();
  const isFocused = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const [facing, setFacing] = useState<'front' | 'back'>('front');
  const { mutate: savePhoto } = useSavePhotoLog();
  usePictureHeader(navigation);

  const keep = async (source: () => Promise<Picture | 'cancelled' | 'refused' | undefined>) => {
    try {
      const photo = await source();
      if (!photo || typeof photo === 'string') return;
      const cut = await cropPicture(photo, false, photoSizeOf(region));
      inBackground(pictureCopies.removeFile(photo.path), 'A whole photo stays on the device');
      if (cut === 'cancelled') return;
      savePhoto({ local_uri: cut.path, region });
      navigation.goBack();
    } catch (error) {
      console.error('The photo was not taken:', error);
      showActionError();
    }
  };

  return (
    <Page isFixed>
      {/* It stays off while another screen lies above. */}
      {isFocused && (
        <PermittedCamera
          ref={camera}
          facing={facing}
          instead={
            <Button
              outline
              selfCenter
              marginB="3xl"
              icon="upload"
              label={t('globalModals.uploadPhoto')}
              onPress={() => void keep(() => pictureSource.choose())}
            />
          }
        >
          <FaceCameraOverlay
            region={region}
            topOffset={top}
            onCapture={() => keep(async () => camera.current?.takePicture())}
            onTurn={() => setFacing(facing === 'front' ? 'back' : 'front')}
          />
        </PermittedCamera>
      )}
    </Page>
  );
}
