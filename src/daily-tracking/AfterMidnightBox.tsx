import { useEffect, useMemo, useState } from 'react';

import { IconCard } from '@/design-system/components/IconCard';
import { localDate } from '@/platform/clock/dayClock';
import { dateOf, dayOf } from '@/routine-core/calendarDays';
import { setDailyScheduleByDate } from '@/routine-core/dailySchedule';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logQueries';
import { countUsage, withLoggedUsage, type RoutineUsage } from '@/routine-core/productUsage';
import { useRoutineProductsStore } from '@/routine-core/routineProductsStore';

const minute = 60_000;
/** Until this hour yesterday's evening isn't over for everybody. */
const nightEnds = 5;

/** How long until the box looks at the clock again: midnight and the end of the night are noticed in a minute. */
function nextLook(hour: number): number {
  if (hour < nightEnds || hour === 23) return minute;
  return hour === 22 ? 5 * minute : 30 * minute;
}

interface AfterMidnightBoxProps {
  /** Opens the player. */
  navToTracker: (params: { whichDay: string; whichRoutine: 'pmList' }) => void;
}

/** After midnight, who hasn't finished yesterday's evening routine can still do so. */
export function AfterMidnightBox({ navToTracker }: AfterMidnightBoxProps) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setTimeout(() => setNow(new Date()), nextLook(now.getHours()));
    return () => clearTimeout(timer);
  }, [now]);
  if (now.getHours() >= nightEnds) return null;
  const yesterday = dateOf(dayOf(localDate(now)) - 1);
  return <LastEvening key={yesterday} yesterday={yesterday} navToTracker={navToTracker} />;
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
  const lists = useMemo(
    () => log && withLoggedUsage(setDailyScheduleByDate(products, product_order, date), log.routine_log),
    [log, products, product_order, date],
  );
  useEffect(() => {
    if (lists) calculateProductUsage(undefined, lists, date);
  }, [lists, calculateProductUsage, date]);
  return lists && countUsage(lists, {});
}
