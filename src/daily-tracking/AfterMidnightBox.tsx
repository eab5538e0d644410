import { useEffect, useMemo } from 'react';

import { IconCard } from '@/design-system/components/IconCard';
import { nextDateCheck } from '@/platform/clock/dayClock';
import { lastEvening, nightEnds } from '@/platform/clock/lastEvening';
import { useClock } from '@/platform/clock/useClock';
import { scheduleOfPast } from '@/routine-core/schedule/dailySchedule';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { countUsage, withLoggedUsage, type RoutineUsage } from '@/routine-core/logs/productUsage';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { useUnsentMarks } from '@/routine-core/logs/unsentMarks';

const minute = 60_000;
/** At midnight the box comes with the new day; the end of the night is noticed in a minute. */
const nextLook = (now: Date) => Math.min(nextDateCheck(now), now.getHours() < nightEnds ? minute : Infinity);

interface AfterMidnightBoxProps {
  /** Opens the player. */
  navToTracker: (params: { whichDay: string; whichRoutine: 'pmList' }) => void;
}

/** After midnight, who hasn't finished yesterday's evening routine can still do so. */
export function AfterMidnightBox({ navToTracker }: AfterMidnightBoxProps) {
  const yesterday = useClock(lastEvening, nextLook);
  return yesterday && <LastEvening key={yesterday} yesterday={yesterday} navToTracker={navToTracker} />;
}

function LastEvening({ yesterday, navToTracker }: AfterMidnightBoxProps & { yesterday: string }) {
  const usage = useUsageOf(yesterday);
  if (!usage || usage.pm.missed === 0) return null;
  return (
    <IconCard
      addRow
      icon="night"
      scheme="strong"
      variant="warning"
      title="homepage.afterMidnightBox.title"
      subtitle="homepage.afterMidnightBox.subtitle"
      onPress={() =>
        navToTracker({
          whichDay: yesterday,
          whichRoutine: 'pmList',
        })
      }
    />
  );
}

/** Unknown until the day's log was read: counted before, a finished day would lose its marks. */
function useUsageOf(date: string): RoutineUsage | undefined {
  const { data: log } = useGetOrCreateTrackerLogToday(date);
  const { products, product_order, calculateProductUsage } = useRoutineProductsStore();
  // What was finished and hasn't reached the server yet is finished all the same.
  const unsent = useUnsentMarks(date)?.marks;
  const lists = useMemo(() => {
    const due = log && scheduleOfPast(products, product_order, date);
    // Who had no routine yet has missed nothing.
    if (!due || due.amList.length + due.pmList.length === 0) return undefined;
    return withLoggedUsage(withLoggedUsage(due, log.routine_log), unsent);
  }, [log, unsent, products, product_order, date]);
  useEffect(() => {
    if (lists) calculateProductUsage(log?.routine_log, lists, date);
  }, [log, lists, calculateProductUsage, date]);
  return lists && countUsage(lists, {});
}
