import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { IconCard } from '@/design-system/cards/IconCard';
import { Loaded } from '@/design-system/loading/Loaded';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';

import { faceRegions, type FaceRegion } from '@/photos/faceRegions';
import { photoBoxesOf, type PhotoBoxes, type PhotoLog } from '../photoLogs';
import { useTodayPhotos } from '../photoQueries';
import { useDeletePhoto } from '../photoWrites';
import { words } from '../words';
import { PhotoBox } from './PhotoBox';
import { SinglePhotoModal } from './SinglePhotoModal';
import { TakePhotoPicker } from './TakePhotoPicker';
import { TodayCardTransparent } from './TodayCardTransparent';
import type { TodaySectionProps } from './todaySections';

interface PhotosTodayProps extends TodaySectionProps {
  takePhoto: (region: FaceRegion) => void;
  navToCompare: () => void;
  /** Opens the comparison with the newest photo of each region, by their addresses. */
  navToCompareScan: (photos: string[]) => void;
}

/** The day's photos of the face and what is still to be photographed. */
export function PhotosToday({
  today,
  goToSinglePage,
  takePhoto,
  navToCompare,
  navToCompareScan,
}: PhotosTodayProps) {
  const t = useTranslate();
  const query = useTodayPhotos(today);
  const checkProgress = () => {
    const { photos } = photoBoxesOf(query.data ?? {});
    // Photos that are still uploading have only a local address, which the server can't read.
    const sent = photos.filter(({ photo_url }) => photo_url.startsWith('http'));
    const newest = sent.filter(({ region }, place) => region !== sent[place - 1]?.region);
    if (newest.length > 0) navToCompareScan(newest.map(({ photo_url }) => photo_url));
    else showAlert(photos.length > 0 ? t(words.photosUnderway) : t('faceScanner.noScanToday'));
  };
  return (
    <TodayCardTransparent title="routines.photoTracker.title" onPressSeeAll={() => goToSinglePage('photos')}>
      <Loaded query={query} skeleton={<BoxesSkeleton />}>
        {(photos) => <Boxes today={today} boxes={photoBoxesOf(photos)} takePhoto={takePhoto} />}
      </Loaded>
      <Button
        selfCenter
        size="small"
        icon="compare"
        iconRight
        label={t('routines.photoTracker.compare')}
        onPress={navToCompare}
      />
      <IconCard
        addRow
        scheme="strong"
        variant="general"
        icon="sparkle"
        title="faceScanner.comparisonScanBtn"
        subtitle="faceScanner.comparisonScanExplanationHint"
        onPress={checkProgress}
      />
    </TodayCardTransparent>
  );
}

interface BoxesProps extends Pick<PhotosTodayProps, 'today' | 'takePhoto'> {
  boxes: PhotoBoxes;
}

const BoxesSkeleton = () => (
  <View row wrap gap="md">
    {faceRegions.map((region) => (
      <BoxSkeleton key={region} style={{ width: '30%', flexGrow: 1, height: 150, borderRadius: 12 }} />
    ))}
  </View>
);

/** The most boxes that fit in rows without pushing the rest of the day away; more of them scroll sideways. */
const mostInRows = 6;

function Boxes({ today, boxes: { photos, empty }, takePhoto }: BoxesProps) {
  const t = useTranslate();
  const [open, setOpen] = useState<PhotoLog>();
  const { mutate: deletePhoto } = useDeletePhoto(today);
  const n = photos.length;
  const isOneRow = n + empty.length > mostInRows;
  const style = isOneRow ? { width: 100 } : ({ width: '30%', flexGrow: 1 } as const);
  const boxes = [
    ...photos.map((photo) => (
      <PhotoBox
        key={photo.id}
        region={photo.region as FaceRegion}
        photo={photo}
        onPress={() => setOpen(photo)}
        onDelete={() => deletePhoto(photo)}
        style={style}
      />
    )),
    ...empty.map((region) => (
      <PhotoBox key={region} region={region} onPress={() => takePhoto(region)} style={style} />
    )),
  ];
  return (
    <View gap="lg">
      {n > 0 && (
        <>
          <Text center color="$textNeutral">
            {t('routines.logsToday', { n, count: n })}
          </Text>
          <TakePhotoPicker takePhoto={takePhoto} />
        </>
      )}
      {isOneRow ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 10 }}>
          {boxes}
        </ScrollView>
      ) : (
        <View row wrap gap="md">
          {boxes}
        </View>
      )}
      <SinglePhotoModal
        photoUrl={open?.photo_url}
        title={open ? t(`faceScanner.photos.${open.region}`) : ''}
        onClose={() => setOpen(undefined)}
      />
    </View>
  );
}
