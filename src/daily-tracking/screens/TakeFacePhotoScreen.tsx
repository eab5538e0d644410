import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { FaceCamera } from '@/photos/FaceCamera';
import { isFaceRegion } from '@/photos/faceRegions';
import { usePictureHeader } from '@/routing/usePictureHeader';

import { useSavePhotoLog } from '../photoWrites';
import type { TrackingRoutes } from '../routes';

type TakeFacePhotoScreenProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'TakeFacePhotoScreen'
>;

/** Takes a photo of one region of the face for the diary. */
export function TakeFacePhotoScreen({ navigation, route: { params } }: TakeFacePhotoScreenProps) {
  const region = isFaceRegion(params?.region) ? params.region : 'full_front';
  const { mutate: savePhoto } = useSavePhotoLog();
  usePictureHeader(navigation);
  return (
    <FaceCamera
      navigation={navigation}
      region={region}
      onPhoto={(local_uri) => savePhoto({ local_uri, region })}
    />
  );
}
