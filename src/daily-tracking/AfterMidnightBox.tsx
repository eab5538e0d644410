import { useMemo } from 'react';

import { IconCard } from '@/design-system/cards/IconCard';
import { useLastEvening } from '@/platform/clock/useLastEvening';
import { scheduleOfPast } from '@/routine-core/schedule/dailySchedule';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { calculateProductUsage, planOf, withNewMarks } from '@/routine-core/logs/dayRecord';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { useUnsentMarks } from '@/routine-core/logs/unsentMarks';

interface AfterMidnightBoxProps {
  /** Opens the player. */
  navToTracker: (params: { whichDay: string; whichRoutine: 'pmList' }) => void;
}

/** After midnight, offers users to finish yesterday's evening routine. */
export function AfterMidnightBox({ navToTracker }: AfterMidnightBoxProps) {
  const yesterday = useLastEvening();
  return yesterday && <LastEvening key={yesterday} yesterday={yesterday} navToTracker={navToTracker} />;
}

function LastEvening({ yesterday, navToTracker }: AfterMidnightBoxProps & { yesterday: string }) {
  if (!useMissedOf(yesterday)) return null;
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

/** How many products of the evening are still open; undefined until the day's log has loaded. */
function useMissedOf(date: string): number | undefined {
  const { data: log } = useGetOrCreateTrackerLogToday(date);
  const { products, product_order } = useRoutineProductsStore();
  // Counts products whose mark still waits in the outbox as used.
  const unsent = useUnsentMarks(date);
  return useMemo(() => {
    if (!log) return undefined;
    const plan = planOf(scheduleOfPast(products, product_order, date));
    return calculateProductUsage(withNewMarks(log, unsent ? { ...unsent, ...plan } : plan)).pm.missed;
  }, [log, unsent, products, product_order, date]);
}
