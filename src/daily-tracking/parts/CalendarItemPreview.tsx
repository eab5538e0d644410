import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';

import { View } from '@/design-system/kit/View';
import type { LoggedProduct } from '@/routine-core/logs/routineLog';
import { emptyDailyStats, type DailyStats } from '@/daily-stats/dailyStats';

import { DailySummaryRow } from '../DailySummaryRow';

interface CalendarItemPreviewProps {
  /** "YYYY-MM-DD" */
  date: string;
  displayData?: LoggedProduct[];
  daily_stats?: DailyStats;
}

/** What a day holds; each row leads to its details. */
export const CalendarItemPreview = memo(function CalendarItemPreview({
  date,
  displayData,
  daily_stats: day = emptyDailyStats,
}: CalendarItemPreviewProps) {
  const { navigate } = useNavigation();
  const openSchedule = () =>
    navigate('RoutinesStack', {
      screen: 'RoutineSchedulePreview',
      params: { date, products: displayData },
    });
  const openHistory = (mode: 'notes' | 'mood' | 'skinRating') => () =>
    navigate('RoutinesStack', { screen: 'SingleTrackerScreen', params: { mode, filter_date: date } });
  const openPhotos = () =>
    navigate('RoutinesStack', { screen: 'PhotosHistory', params: { filter_date: date } });

  return (
    <View gap="md">
      {day.products ? (
        <>
          <DailySummaryRow is_past iKey="am" count={day.am} fn={openSchedule} />
          <DailySummaryRow is_past iKey="pm" count={day.pm} fn={openSchedule} />
        </>
      ) : (
        <DailySummaryRow is_past iKey="noProducts" count={0} fn={openSchedule} />
      )}
      <DailySummaryRow is_past iKey="notes" count={day.notes} fn={openHistory('notes')} />
      <DailySummaryRow is_past iKey="moods" count={day.moods} fn={openHistory('mood')} />
      <DailySummaryRow is_past iKey="skin_rating" count={day.skin_ratings} fn={openHistory('skinRating')} />
      <DailySummaryRow is_past iKey="photos" count={day.photos} fn={openPhotos} />
    </View>
  );
});
