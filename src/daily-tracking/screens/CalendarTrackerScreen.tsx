import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserUID } from '@/account/userHooks';
import { MonthCalendar } from '@/design-system/calendar/MonthCalendar';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';

import { CalendarItemPreview } from '../parts/CalendarItemPreview';
import { CalendarLegend } from '../parts/CalendarLegend';
import type { TrackingRoutes } from '../routes';
import { useCalendarDataQuery } from '../useCalendarDataQuery';
import { useLogOfDay } from '../useLogOfDay';

const daysAhead = 35;
const monthOf = (day: string) => day.slice(0, 7);

/** Prefetches the month before the shown one, so that its dots are there at once. */
const readAhead = (month: string) =>
  dayjs(`${month}-01`).subtract(1, 'month').subtract(6, 'day').format('YYYY-MM-DD');

type CalendarTrackerScreenProps = NativeStackScreenProps<
  TrackingRoutes['RoutinesStack'],
  'CalendarTrackerScreen'
>;

/** A calendar of all that was logged, with the details of the chosen day. */
export function CalendarTrackerScreen({ navigation }: CalendarTrackerScreenProps) {
  const t = useTranslate();
  const today = useToday();
  const [selected, setSelected] = useState(today);
  const [month, setMonth] = useState(monthOf(today));
  const wanted = readAhead(month);
  const { markedDays, dailyStats, isLoading, hasFailed, tryAgain } = useCalendarDataQuery(
    useUserUID(),
    wanted,
  );
  const log = useLogOfDay(selected, wanted);

  const choose = useCallback(
    (date: string) => {
      setSelected(date);
      setMonth(monthOf(date));
      if (date > today) navigation.navigate('RoutineSchedulePreview', { date });
    },
    [today, navigation],
  );

  if (hasFailed) {
    return (
      <Page isFixed>
        <StateScreen
          isFailure
          title={t('routineCalendar.calendarError')}
          buttonLabel={t('tryAgain')}
          onPress={tryAgain}
        />
      </Page>
    );
  }
  if (isLoading) {
    return (
      <Page isFixed>
        <LoaderScreen />
      </Page>
    );
  }
  return (
    <Page
      header={
        <View centerH>
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {dayjs(selected).format('LL')}
          </Text>
          <Button ghost size="small" label={t('routineCalendar.showToday')} onPress={() => choose(today)} />
        </View>
      }
    >
      <View gap="md" marginH="pagePad">
        <CalendarLegend />
        <Card paddingH="sm" paddingV="xs">
          <MonthCalendar
            hasNeighbours
            month={month}
            selected={selected}
            today={today}
            latest={dayjs(today).add(daysAhead, 'day').format('YYYY-MM-DD')}
            dots={markedDays}
            onDayPress={choose}
            onMonthChange={setMonth}
          />
        </Card>
      </View>
      {selected <= today && (
        <View marginH="pagePad">
          <CalendarItemPreview date={selected} log={log} daily_stats={dailyStats[selected]} />
        </View>
      )}
    </Page>
  );
}
