import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

interface PhotosHorizontalPreviewProps {
  /** The photos' addresses. */
  photos: readonly string[];
  onPhotoPress: (index: number) => void;
}

/** The photos of a scan in a row that runs to the edge of the screen. */
export function PhotosHorizontalPreview({ photos, onPhotoPress }: PhotosHorizontalPreviewProps) {
  const t = useTranslate();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // A row that is shorter than the screen is centered.
      contentContainerStyle={{ gap: 10, paddingHorizontal: 12, minWidth: '100%', justifyContent: 'center' }}
    >
      {photos.map((photo, index) => (
        <TouchableOpacity
          key={`${index}_`}
          hidden
          br="br40"
          aria-label={t('controls.photo', { n: index + 1, total: photos.length })}
          onPress={() => onPhotoPress(index)}
          style={{ width: 100, height: 100 }}
        >
          <CacheImage source={photo} style={{ flex: 1 }} />
          <View center br="br100" bg="$overlayImage" style={magnifier}>
            <Icon name="search" size={14} />
          </View>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const magnifier = { position: 'absolute', right: 5, bottom: 5, width: 24, height: 24 } as const;
