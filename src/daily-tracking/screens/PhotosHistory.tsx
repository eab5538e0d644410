import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList, type RowsReading } from '@/design-system/page/PagedList';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { useToday } from '@/platform/clock/useToday';
import type { SkinRatingLog } from '@/server-access/endpoints/dailyLogs';

import { useGetSkinRatingLogToday } from '../logQueries';
import { PhotoGridSkeleton } from '../parts/PhotoGridSkeleton';
import { PhotosGrid } from '../parts/PhotosGrid';
import type { PhotoDay } from '../photoLogs';
import { useFilteredPhotoDays, useGetAllPhotosQuery } from '../photoQueries';
import type { TrackingRoutes } from '../routes';
import { useSkinRatingsByDay } from '../useSkinRatingsByDay';

type PhotosHistoryProps = NativeStackScreenProps<TrackingRoutes['RoutinesStack'], 'PhotosHistory'>;

/** The photo diary day by day, newest first, or one day of it. */
export function PhotosHistory({ route: { params } }: PhotosHistoryProps) {
  const day = params?.filter_date;
  return <Page hasList>{day ? <DiaryDay day={day} /> : <WholeDiary />}</Page>;
}

function DiaryDay({ day }: { day: string }) {
  const { data: skinRatings } = useGetSkinRatingLogToday(day);
  return <Diary isPast query={useFilteredPhotoDays(day)} ratingsOf={() => skinRatings} />;
}

function WholeDiary() {
  const query = useGetAllPhotosQuery();
  const today = useToday();
  const ratings = useSkinRatingsByDay(query.data?.at(-1)?.date ?? today);
  const ratingsOf = useCallback((day: string) => ratings[day], [ratings]);
  return <Diary query={query} ratingsOf={ratingsOf} />;
}

interface DiaryProps {
  query: RowsReading<PhotoDay>;
  isPast?: boolean;
  ratingsOf: (day: string) => readonly SkinRatingLog[] | undefined;
}

function Diary({ query, isPast, ratingsOf }: DiaryProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const renderRow = useCallback(
    (item: PhotoDay) => <PhotosGrid item={item} skinRatings={ratingsOf(item.date)} />,
    [ratingsOf],
  );
  return (
    <PagedList
      query={query}
      renderRow={renderRow}
      keyOf={({ date }) => date}
      skeleton={<PhotoGridSkeleton />}
      empty={
        <StateScreen
          title={t('routines.history.noPhotos')}
          buttonLabel={isPast ? undefined : t('globalModals.takePhoto')}
          onPress={() => navigate('RoutinesStack', { screen: 'TakeFacePhotoScreen' })}
        />
      }
    />
  );
}
