import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { Page } from '@/design-system/components/Page';
import { useToday } from '@/platform/clock/useToday';
import { usePictureHeader } from '@/routing/usePictureHeader';

import { useGetSkinRatingLogToday } from '../logQueries';
import { PhotoCompareCalendarModal } from '../parts/PhotoCompareCalendarModal';
import { SideBySidePhotoComparison } from '../parts/SideBySidePhotoComparison';
import { SidePhotoController } from '../parts/SidePhotoController';
import type { PhotoDay, PhotoLog } from '../photoLogs';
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
  const nothing = (date: string): PhotoDay => ({ date, photos: [] });
  const [days, setDays] = useState({ top: nothing(today), bottom: nothing(params?.date ?? today) });
  const [shown, setShown] = useState<Partial<Record<Half, PhotoLog>>>({});
  const [calendarSide, setCalendarSide] = useState<Half>('top');
  const [isCalendarOpen, setCalendarOpen] = useState(true);
  const skinRatings = {
    top: useGetSkinRatingLogToday(days.top.date).data,
    bottom: useGetSkinRatingLogToday(days.bottom.date).data,
  };
  usePictureHeader(navigation);

  const choose = (day: PhotoDay) => {
    setDays({ ...days, [calendarSide]: day });
    setShown({ ...shown, [calendarSide]: day.photos[0] });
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
          changePhoto={(photo) => setShown({ ...shown, [side]: photo })}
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
