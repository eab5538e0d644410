import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { AfterMidnightBox } from '@/daily-tracking/AfterMidnightBox';
import { Section } from '@/design-system/page/Section';
import { View } from '@/design-system/kit/View';
import { LoadFailure } from '@/design-system/loading/LoadFailure';
import {
  useDateChangeMonitor,
  useDayCounters,
  useGetOrCreateTrackerLogToday,
} from '@/routine-core/logs/logQueries';
import { askAgain, failureOf, together } from '@/server-access/reading';
import { formatDateToFull } from '@/language/dates';

import { WeatherWidget } from '../weather/WeatherWidget';
import { CounterRows } from './CounterRows';
import { RoutineRows } from './RoutineRows';
import { StreakBox } from './StreakBox';

/** Today on the home screen, for users with a routine: streak, weather, progress and what was logged. */
export const CalendarTodayHome = memo(function CalendarTodayHome({ routine }: { routine: number | string }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const today = useDateChangeMonitor();
  const reading = together(useDayCounters(today), useGetOrCreateTrackerLogToday(today, true));
  return (
    <Section marginH="pagePad" title={t('homepage.dailySummary.title')} subtitle={formatDateToFull(today)}>
      <View row gap="md">
        <StreakBox navToCalendar={() => navigate('RoutinesStack', { screen: 'CalendarTrackerScreen' })} />
        <WeatherWidget />
      </View>
      <AfterMidnightBox
        navToTracker={(params) => navigate('RoutinesStack', { screen: 'TrackerCounter', params })}
      />
      <View gap="md">
        <RoutineRows today={today} routine={routine} />
        <CounterRows today={today} />
        {failureOf(reading) && <LoadFailure size="section" onRetry={() => void askAgain(reading)} />}
      </View>
    </Section>
  );
});
