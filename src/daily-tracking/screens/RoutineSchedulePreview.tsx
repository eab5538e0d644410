import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { formatDateToFull } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { useIsAm } from '@/platform/clock/useIsAm';
import { useToday } from '@/platform/clock/useToday';
import { setDailyScheduleByDate } from '@/routine-core/schedule/dailySchedule';
import { planOf, withNewMarks } from '@/routine-core/logs/dayRecord';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { userRoutineQuery } from '@/routine-core/queries';
import { loggedProducts, type LoggedProduct } from '@/routine-core/logs/routineLog';
import { knownLog, useUnsentMarks } from '@/routine-core/logs/unsentMarks';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';

import { isDecided, loggedSections, scheduledSections, type PreviewEntry } from '../daySchedule';
import { DaySections } from '../parts/DaySections';
import type { TrackingRoutes } from '../routes';

type RoutineSchedulePreviewProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'RoutineSchedulePreview'
>;

/** The products of a day: what was used of them, or what is due. */
export function RoutineSchedulePreview({ route: { params } }: RoutineSchedulePreviewProps) {
  const t = useTranslate();
  const today = useToday();
  const day = params?.date ? localDate(params.date) : today;
  const products = params?.products;
  return (
    <Page>
      <View centerH gap="xs" marginH="pagePad">
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {t('routineCalendar.routine_preview')}
        </Text>
        <Text color="$textNeutral">{formatDateToFull(day)}</Text>
      </View>
      {products?.length ? (
        <LoggedDay day={day} products={products} />
      ) : day > today ? (
        <ScheduledDay day={day} />
      ) : (
        <DayOfLog day={day} />
      )}
    </Page>
  );
}

/** Reads the log of a day, which counts more than the schedule: the routine may have changed since. */
function DayOfLog({ day }: { day: string }) {
  const today = useToday();
  useUnsentMarks(day);
  return (
    <Loaded query={useGetOrCreateTrackerLogToday(day, true)}>
      {(stored) => {
        const log = knownLog(day, stored);
        return log.routine_log && day < today ? (
          <LoggedDay day={day} products={loggedProducts(log)} />
        ) : (
          <PlannedDay day={day} log={log} />
        );
      }}
    </Loaded>
  );
}

/** The plan for today, or for a past day on which nothing was marked. */
function PlannedDay({ day, log }: { day: string; log: Partial<RoutineLog> }) {
  const { getProductsForDate } = useRoutineProductsStore();
  const record = withNewMarks(log, planOf(getProductsForDate(day)));
  return (
    <WithRoutine>
      <LoggedDay day={day} products={loggedProducts(record)} />
    </WithRoutine>
  );
}

function useIsMarked(day: string, products: readonly LoggedProduct[]) {
  const moment = {
    today: useToday(),
    isEvening: !useIsAm(),
    hasEveningBegun: products.some(({ used }) => used.pm),
  };
  return (entry: PreviewEntry) => isDecided(entry, day, moment);
}

const LoggedDay = ({ day, products }: { day: string; products: readonly LoggedProduct[] }) => (
  <DaySections sections={loggedSections(products)} isMarked={useIsMarked(day, products)} />
);

function ScheduledDay({ day }: { day: string }) {
  const products = useRoutineProductsStore((store) => store.products);
  const order = useRoutineProductsStore(({ product_order }) => product_order);
  const due = setDailyScheduleByDate(products, order, day, true)[day] ?? [];
  return (
    <WithRoutine>
      <DaySections sections={scheduledSections(due)} isMarked={() => false} />
    </WithRoutine>
  );
}

/** Waits for the routine, which after a reload arrives later than the screen that shows its days. */
function WithRoutine({ children }: { children: ReactNode }) {
  const routine = userDetails(({ current_routine_id }) => current_routine_id);
  const query = useQuery({ ...userRoutineQuery(routine ?? ''), enabled: Boolean(routine) });
  return routine ? <Loaded query={query}>{() => children}</Loaded> : children;
}
