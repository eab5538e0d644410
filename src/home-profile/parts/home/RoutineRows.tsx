import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { Loaded } from '@/design-system/loading/Loaded';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { countHalves } from '@/routine-core/logs/productUsage';
import { userRoutineQuery } from '@/routine-core/queries';
import { reconstructProductDataFromLog } from '@/routine-core/logs/routineLog';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { unsentMarks } from '@/routine-core/logs/unsentMarks';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { simpleClick } from '@/server-access/reporting/clicks';
import { DailySummaryRow } from '@/daily-tracking/DailySummaryRow';

interface RoutineRowsProps {
  today: string;
  routine: number | string;
}

const skeleton = (
  <View gap="md">
    <BoxSkeleton width="100%" height={56} borderRadius={14} />
    <BoxSkeleton width="100%" height={56} borderRadius={14} />
  </View>
);

/** How far both halves of today's routine are; a press plays what is left, or shows what was done. */
export function RoutineRows({ today, routine }: RoutineRowsProps) {
  const { navigate } = useNavigation();
  const query = useQuery(userRoutineQuery(routine));
  const isPlanned = useRoutineProductsStore(({ routineDetails }) => routineDetails.id !== undefined);
  const due = useRoutineProductsStore(({ products_for_today }) => products_for_today);
  const { data: log } = useGetOrCreateTrackerLogToday(today, !isPlanned);

  useEffect(() => {
    useRoutineProductsStore.getState().calculateProductUsage(log?.routine_log, due, today);
  }, [log, due, today]);

  if (!isPlanned)
    return (
      <Loaded query={query} skeleton={skeleton}>
        {() => skeleton}
      </Loaded>
    );

  const usage = countHalves(due, log?.routine_log, unsentMarks(today)?.marks);
  const open = (half: 'am' | 'pm') => {
    simpleClick(half === 'am' ? 'play_morning_play' : 'play_evening_play');
    if (usage[half].missed > 0) {
      navigate('RoutinesStack', { screen: 'TrackerCounter', params: { whichRoutine: `${half}List` } });
      return;
    }
    const logged = reconstructProductDataFromLog(log?.log_date ? [log as RoutineLog] : []);
    const products = (logged && logged[today]) || undefined;
    navigate('RoutinesStack', { screen: 'RoutineSchedulePreview', params: { date: today, products } });
  };
  const known = (half: 'am' | 'pm') => (log ? usage[half] : { ...usage[half], used: undefined });
  return (
    <>
      <DailySummaryRow iKey="am" count={known('am')} fn={() => open('am')} />
      <DailySummaryRow iKey="pm" count={known('pm')} fn={() => open('pm')} />
    </>
  );
}
