import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { Page } from '@/design-system/components/Page';
import { PagedList } from '@/design-system/components/PagedList';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { PhotoGridSkeleton } from '../parts/PhotoGridSkeleton';
import { useToday } from '@/platform/clock/dayClock';

import { PhotosGrid } from '../parts/PhotosGrid';
import type { PhotoDay } from '../photoLogs';
import { useFilteredPhotoDays, useGetAllPhotosQuery } from '../photoQueries';
import type { TrackingRoutes } from '../routes';
import { useSkinRatingsByDay } from '../useSkinRatingsByDay';

type PhotosHistoryProps = NativeStackScreenProps<TrackingRoutes['RoutinesStack'], 'PhotosHistory'>;

/** The photo diary day by day, newest first, or one day of it. */
export function PhotosHistory({ route: { params } }: PhotosHistoryProps) {
  const day = params?.filter_date;
  const ofDay = useFilteredPhotoDays(day);
  const all = useGetAllPhotosQuery(!day);
  const today = useToday();
  const ratings = useSkinRatingsByDay(day ?? all.data?.at(-1)?.date ?? today);
  const renderRow = useCallback(
    (item: PhotoDay) => <PhotosGrid item={item} skinRatings={ratings[item.date]} />,
    [ratings],
  );
  return (
    <Page hasList>
      <PagedList
        query={day ? ofDay : all}
        renderRow={renderRow}
        keyOf={({ date }) => date}
        skeleton={<PhotoGridSkeleton />}
        empty={<StateScreen title="No photos found" />}
      />
    </Page>
  );
}
