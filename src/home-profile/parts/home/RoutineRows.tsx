import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { Loaded } from '@/design-system/loading/Loaded';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { calculateProductUsage, planOf, withNewMarks } from '@/routine-core/logs/dayRecord';
import { userRoutineQuery } from '@/routine-core/queries';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { knownLog } from '@/routine-core/logs/unsentMarks';
import { useRecordInStep } from '@/routine-core/logs/useRecordInStep';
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
  useRecordInStep(today);

  if (!isPlanned)
    return (
      <Loaded query={query} skeleton={skeleton}>
        {() => skeleton}
      </Loaded>
    );

  const usage = calculateProductUsage(withNewMarks(knownLog(today, log), planOf(due)));
  const open = (half: 'am' | 'pm') => {
    simpleClick(half === 'am' ? 'play_morning_play' : 'play_evening_play');
    if (usage[half].missed > 0) {
      navigate('RoutinesStack', { screen: 'TrackerCounter', params: { whichRoutine: `${half}List` } });
      return;
    }
    navigate('RoutinesStack', { screen: 'RoutineSchedulePreview', params: { date: today } });
  };
  const known = (half: 'am' | 'pm') => (log ? usage[half] : { ...usage[half], used: undefined });
  return (
    <>
      <DailySummaryRow iKey="am" count={known('am')} fn={() => open('am')} />
      <DailySummaryRow iKey="pm" count={known('pm')} fn={() => open('pm')} />
    </>
  );
}
