import dayjs from 'dayjs';
import { useState } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import type { SkinRatingLog } from '@/server-access/endpoints/dailyLogs';

import { getSkinTagsText } from '../getSkinTagsText';
import type { PhotoDay, PhotoLog } from '../photoLogs';
import { SinglePhotoModal } from './SinglePhotoModal';

interface PhotosGridProps {
  item: PhotoDay;
  skinRatings?: readonly SkinRatingLog[];
}

/** The photos of one day; each opens on the whole screen with what was said of the skin that day. */
export function PhotosGrid({ item: { date, photos }, skinRatings = [] }: PhotosGridProps) {
  const t = useTranslate();
  const [open, setOpen] = useState<PhotoLog>();
  const size = useScreenMetrics().w(95) / 3 - 20;
  const day = asTitle(dayjs(date).format('dddd, LL'));
  return (
    <View gap="md">
      <Text type="text65M" heading={2}>
        {day}
      </Text>
      <View row wrap>
        {photos.map((photo) => {
          const name = t(`faceScanner.photos.${photo.region}`);
          return (
            <TouchableOpacity
              key={photo.id}
              centerH
              gap="xs"
              aria-label={`${name}, ${day}`}
              onPress={() => setOpen(photo)}
              style={{ margin: 5, width: size }}
            >
              <Thumbnail source={photo.photo_url} width={size} contentFit="cover" />
              <Text type="text80R" center>
                {name}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <SinglePhotoModal
        photoUrl={open?.photo_url}
        title={open ? t(`faceScanner.photos.${open.region}`) : ''}
        onClose={() => setOpen(undefined)}
      >
        {skinRatings.length > 0 && (
          <View gap="xs" bg="$backgroundDefaultLight" br="br40" margin="pagePad" padding="lg">
            <Text type="text70M">{day}</Text>
            <Text type="text80R" italic numberOfLines={4}>
              {getSkinTagsText(skinRatings, t)}
            </Text>
          </View>
        )}
      </SinglePhotoModal>
    </View>
  );
}
