import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { Page } from '@/design-system/page/Page';
import { useToday } from '@/platform/clock/useToday';
import { usePictureHeader } from '@/routing/usePictureHeader';

import { useGetSkinRatingLogToday } from '../logQueries';
import { PhotoCompareCalendarModal } from '../parts/PhotoCompareCalendarModal';
import { SideBySidePhotoComparison } from '../parts/SideBySidePhotoComparison';
import { SidePhotoController } from '../parts/SidePhotoController';
import type { PhotoDay, PhotoLog } from '../photoLogs';
import { useGetAllPhotosQuery } from '../photoQueries';
import type { TrackingRoutes } from '../routes';

const halves = ['top', 'bottom'] as const;
type Half = (typeof halves)[number];

type ComparePhotosScreenProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'ComparePhotosScreen'
>;

/** Two days of the photo diary, one above the other. */
export function ComparePhotosScreen({ navigation, route: { params } }: ComparePhotosScreenProps) {
  const today = useToday();
  const diary = useGetAllPhotosQuery();
  const [chosen, setChosen] = useState<Partial<Record<Half, PhotoDay>>>({});
  const [chosenPhotos, setChosenPhotos] = useState<Partial<Record<Half, PhotoLog>>>({});
  const dayOf = (date: string): PhotoDay =>
    diary.data?.find((day) => day.date === date) ?? { date, photos: [] };
  const days = {
    top: chosen.top ?? dayOf(today),
    bottom: chosen.bottom ?? dayOf(params?.date ?? today),
  };
  const shown = {
    top: chosenPhotos.top ?? days.top.photos[0],
    bottom: chosenPhotos.bottom ?? days.bottom.photos[0],
  };
  const [calendarSide, setCalendarSide] = useState<Half>('top');
  const [isCalendarOpen, setCalendarOpen] = useState(true);
  const skinRatings = {
    top: useGetSkinRatingLogToday(days.top.date).data,
    bottom: useGetSkinRatingLogToday(days.bottom.date).data,
  };
  usePictureHeader(navigation);

  const choose = (day: PhotoDay) => {
    setChosen({ ...chosen, [calendarSide]: day });
    setChosenPhotos({ ...chosenPhotos, [calendarSide]: day.photos[0] });
    setCalendarOpen(false);
  };
  return (
    <Page isFixed>
      <SideBySidePhotoComparison
        top={{ photo: shown.top, skinRatings: skinRatings.top }}
        bottom={{ photo: shown.bottom, skinRatings: skinRatings.bottom }}
      />
      {halves.map((side) => (
        <SidePhotoController
          key={side}
          position={side}
          date={days[side].date}
          photos={days[side].photos}
          shown={shown[side]}
          changeDate={() => {
            setCalendarSide(side);
            setCalendarOpen(true);
          }}
          changePhoto={(photo) => setChosenPhotos({ ...chosenPhotos, [side]: photo })}
        />
      ))}
      <PhotoCompareCalendarModal
        isOpen={isCalendarOpen}
        initialDate={days[calendarSide].date}
        onChoose={choose}
        onClose={() => setCalendarOpen(false)}
      />
    </Page>
  );
}
