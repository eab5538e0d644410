import { useTranslate } from '@/language/useTranslate';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { faceScannerImages, type FaceRegion } from '@/photos/faceRegions';
import { useScreenMetrics } from '@/platform/device/screen';

import type { RegionPhoto } from '../faceScanStore';

interface PhotoCellProps {
  region: FaceRegion;
  photo?: RegionPhoto;
  /** Takes a photo of the region, or repeats a failed upload. */
  onPress: () => void;
  onDelete: () => void;
}

/** One region of the face: what to photograph, or its photo and whether that is uploaded. */
export function PhotoCell({ region, photo, onPress, onDelete }: PhotoCellProps) {
  const t = useTranslate();
  const { width_full, isLargeScreen } = useScreenMetrics();
  const size = isLargeScreen ? 190 : width_full * 0.33 - 14;
  const name = t(`faceScanner.photos.${region}`);
  const state = photo?.hasFailed ? `⚠️ ${t('tryAgain')}` : `${photo?.photo_url ? '✅' : '🔃'} ${name}`;
  return (
    <View style={{ width: size }}>
      <Card
        hidden
        padding={0}
        aria-label={photo?.hasFailed ? `${name}: ${t('tryAgain')}` : state}
        onPress={onPress}
      >
        <View center bg={photo ? undefined : '$violet'} style={{ height: size }}>
          {photo ? (
            <Image source={photo.local_uri} contentFit="cover" style={{ width: size, height: size }} />
          ) : (
            <>
              <Image
                picture={faceScannerImages[region]}
                style={{ width: size * 0.72, height: size * 0.72, opacity: 0.5 }}
              />
              <View center br="br100" bg="$backgroundDefaultLight" shadow="sh10" style={camera}>
                <Icon name="camera" size={16} color="$iconPrimary" />
              </View>
            </>
          )}
        </View>
        <Text center scale numberOfLines={1} type="text90M" paddingH="xs" paddingV="md">
          {state}
        </Text>
      </Card>
      {photo && <DeleteButton size="xSmall" thing={name} deleteFn={onDelete} extraStyle={bin} />}
    </View>
  );
}

const camera = { position: 'absolute', right: 6, bottom: 6, width: 28, height: 28 } as const;
const bin = { position: 'absolute', top: 4, right: 4, width: 32, height: 32, paddingHorizontal: 0 } as const;
