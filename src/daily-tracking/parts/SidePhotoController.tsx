import dayjs from 'dayjs';
import { ScrollView } from 'react-native';

import { formatDayAndMonth } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';

import type { PhotoLog } from '../photoLogs';

interface SidePhotoControllerProps {
  position: 'top' | 'bottom';
  /** "YYYY-MM-DD" */
  date: string;
  photos: readonly PhotoLog[];
  shown?: PhotoLog;
  changeDate: () => void;
  changePhoto: (photo: PhotoLog) => void;
}

/** Chooses the day of one of the two compared photos, and a photo of that day. */
export function SidePhotoController({
  position,
  date,
  photos,
  shown,
  changeDate,
  changePhoto,
}: SidePhotoControllerProps) {
  const t = useTranslate();
  const offset = useHeaderOffset();
  const day = dayjs(date);
  return (
    <BlurredPanel style={[strip, { [position]: offset[position] }]}>
      <TouchableOpacity
        center
        outline
        role="button"
        br="br30"
        bg="$backgroundElevatedLight"
        aria-label={`${t('selectDate')}: ${day.format('LL')}`}
        onPress={changeDate}
        style={{ minHeight: 56 }}
      >
        <Icon name="calendar" size={16} color="$iconPrimary" />
        <Text type="text90M" lineHeight={16}>
          {formatDayAndMonth(day.toDate(), 'short')}
        </Text>
        <Text type="text100R" lineHeight={12} color="$textNeutral">
          {day.format('YYYY')}
        </Text>
      </TouchableOpacity>
      {photos.length > 0 && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={thumbnails}>
          {photos.map((photo) => (
            <TouchableOpacity
              key={photo.id}
              hidden
              role="button"
              br="br100"
              outline={photo === shown ? '$outlinePrimary' : '$outlineInverted'}
              aria-label={`${t(`faceScanner.photos.${photo.region}`)}, ${dayjs(photo.created_at).format('LT')}`}
              aria-pressed={photo === shown}
              onPress={() => changePhoto(photo)}
              style={{ width: 44, height: 44, borderWidth: 2 }}
            >
              <CacheImage source={photo.photo_url} style={{ flex: 1 }} />
            </TouchableOpacity>
          ))}
        </ScrollView>
      )}
    </BlurredPanel>
  );
}

const strip = {
  position: 'absolute',
  left: 0,
  width: 56,
  maxHeight: '40%',
  padding: 4,
  gap: 6,
  borderTopRightRadius: 12,
  borderBottomRightRadius: 12,
} as const;

const thumbnails = { gap: 6, alignItems: 'center' } as const;
