import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';

import { View } from '@/design-system/kit/View';
import { calculateProductUsage } from '@/routine-core/logs/dayRecord';
import { loggedProducts } from '@/routine-core/logs/routineLog';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { emptyDailyStats, type DailyStats } from '@/daily-stats/dailyStats';

import { DailySummaryRow } from '../DailySummaryRow';

interface CalendarItemPreviewProps {
  /** "YYYY-MM-DD" */
  date: string;
  /** The routine's log of the day. */
  log?: Partial<RoutineLog>;
  daily_stats?: DailyStats;
}

/** What was logged on a day; each row leads to its details. */
export const CalendarItemPreview = memo(function CalendarItemPreview({
  date,
  log = {},
  daily_stats: day = emptyDailyStats,
}: CalendarItemPreviewProps) {
  const { navigate } = useNavigation();
  // The log counts first, since the statistics only follow once the server has it.
  const { am, pm } = calculateProductUsage(log);
  const usage = am.total + pm.total > 0 ? { am, pm, products: am.used + pm.used > 0 } : day;
  const openSchedule = () =>
    navigate('RoutinesStack', {
      screen: 'RoutineSchedulePreview',
      params: { date, products: loggedProducts(log) },
    });
  const openHistory = (mode: 'notes' | 'mood' | 'skinRating') => () =>
    navigate('RoutinesStack', { screen: 'SingleTrackerScreen', params: { mode, filter_date: date } });
  const openPhotos = () =>
    navigate('RoutinesStack', { screen: 'PhotosHistory', params: { filter_date: date } });

  return (
    <View gap="md">
      {usage.products ? (
        <>
          <DailySummaryRow is_past iKey="am" count={usage.am} fn={openSchedule} />
          <DailySummaryRow is_past iKey="pm" count={usage.pm} fn={openSchedule} />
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
