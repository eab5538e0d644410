import dayjs from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { faceScannerImages, type FaceRegion } from '@/photos/faceRegions';
import type { PhotoLog } from '../photoLogs';

interface PhotoBoxProps {
  region: FaceRegion;
  /** Without a photo, the box shows which part of the face to photograph. */
  photo?: PhotoLog;
  onPress: () => void;
  onDelete?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PhotoBox({ region, photo, onPress, onDelete, style }: PhotoBoxProps) {
  const t = useTranslate();
  const name = t(`faceScanner.photos.${region}`);
  const time = photo && dayjs(photo.created_at).format('LT');
  return (
    <View style={style}>
      <Card
        center
        gap="sm"
        paddingH="sm"
        aria-label={[name, time].filter(Boolean).join(', ')}
        onPress={onPress}
        style={{ minHeight: 150 }}
      >
        <View center hidden br="br100" bg="$violet" style={{ width: 70, height: 70 }}>
          {photo ? (
            <CacheImage source={photo.photo_url} style={{ width: 70, height: 70 }} />
          ) : (
            <Image picture={faceScannerImages[region]} style={{ width: 52, height: 52 }} />
          )}
        </View>
        {time && (
          <Text type="text90R" color="$textNeutral">
            {time}
          </Text>
        )}
        <Text type="text80M" center scale>
          {name}
        </Text>
      </Card>
      {onDelete && (
        <DeleteButton
          size="xSmall"
          thing={name}
          deleteFn={onDelete}
          extraStyle={{ position: 'absolute', top: 4, right: 4, width: 32, height: 32, paddingHorizontal: 0 }}
        />
      )}
    </View>
  );
}
