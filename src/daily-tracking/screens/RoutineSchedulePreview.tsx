import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';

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
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { userRoutineQuery } from '@/routine-core/queries';
import { reconstructProductDataFromLog, type LoggedProduct } from '@/routine-core/logs/routineLog';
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

/** For whoever didn't bring the day's log along: a day that was logged isn't shown as missed. */
function DayOfLog({ day }: { day: string }) {
  return (
    <Loaded query={useGetOrCreateTrackerLogToday(day, true)}>
      {(log) => {
        const logged = reconstructProductDataFromLog([log as RoutineLog]);
        const products = (logged && logged[day]) || [];
        return products.length > 0 ? <LoggedDay day={day} products={products} /> : <ScheduledDay day={day} />;
      }}
    </Loaded>
  );
}

function useIsMarked(day: string, products: readonly LoggedProduct[] = []) {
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
  const isMarked = useIsMarked(day);
  const routine = userDetails(({ current_routine_id }) => current_routine_id);
  const query = useQuery({ ...userRoutineQuery(routine ?? ''), enabled: Boolean(routine) });
  const products = useRoutineProductsStore((store) => store.products);
  const order = useRoutineProductsStore(({ product_order }) => product_order);
  const due = setDailyScheduleByDate(products, order, day, true)[day] ?? [];
  const schedule = <DaySections sections={scheduledSections(due)} isMarked={isMarked} />;
  return routine ? <Loaded query={query}>{() => schedule}</Loaded> : schedule;
}
