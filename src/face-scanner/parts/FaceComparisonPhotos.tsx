import { useState } from 'react';

import { formatDateBriefly } from '@/language/dates';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { PreviewPhotos } from '@/design-system/zoom/PreviewPhotos';

import type { ShownComparison } from '../faceComparison';
import { PhotosHorizontalPreview } from './PhotosHorizontalPreview';

/** The photos of the two days of a comparison, one row below the other. Enlarged, they are a single series. */
export function FaceComparisonPhotos({ first, second }: Pick<ShownComparison, 'first' | 'second'>) {
  const [open, setOpen] = useState<number>();
  const sets = [
    { ...first, before: 0 },
    { ...second, before: first.photos.length },
  ];
  return (
    <View gap="lg">
      {sets.map(({ day, photos, before }) => (
        <View key={before} gap="md">
          <Text type="text70M" center heading={2}>
            {day && formatDateBriefly(day)}
          </Text>
          <PhotosHorizontalPreview photos={photos} onPhotoPress={(index) => setOpen(before + index)} />
        </View>
      ))}
      {open !== undefined && (
        <PreviewPhotos
          isVisible
          photos={[...first.photos, ...second.photos].map((url) => ({ url }))}
          initialIndex={open}
          onClose={() => setOpen(undefined)}
        />
      )}
    </View>
  );
}
