import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { FaceCamera } from '@/photos/FaceCamera';
import { isFaceRegion } from '@/photos/faceRegions';
import { usePictureHeader } from '@/routing/usePictureHeader';

import { addFacePhoto } from '../facePhotoFiles';
import type { FaceScannerRoutes } from '../routes';

type Props = NativeStackScreenProps<FaceScannerRoutes['ProfileStack'], 'FaceDetector'>;

/** Takes a photo of one region of the face for the next scan. */
export function FaceDetector({ navigation, route: { params } }: Props) {
  const region = isFaceRegion(params?.region) ? params.region : 'full_front';
  usePictureHeader(navigation, 'close');
  return (
    <FaceCamera navigation={navigation} region={region} onPhoto={(path) => void addFacePhoto(region, path)} />
  );
}
