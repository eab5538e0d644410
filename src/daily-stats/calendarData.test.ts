import { InfiniteQueryObserver } from '@tanstack/react-query';

import { queryClient } from '@/server-access/queryClient';

import { calendarDataQuery, showInCalendar } from './calendarData';
import { emptyDailyStats } from './dailyStats';

test('a day that is written while the calendar is first read shows there', async () => {
  const written = { '2027-03-04': { ...emptyDailyStats, moods: 1 } };
  // The first answer is older than the write.
  const answers = [{}, written];
  const queryFn = async () => ({ days: answers.shift() ?? {}, hasMore: false, lastVisible: null });
  const calendar = new InfiniteQueryObserver(queryClient, { ...calendarDataQuery('ana'), queryFn });
  const shown = new Promise<void>((resolve) => {
    calendar.subscribe(({ data }) => data?.pages[0]?.days['2027-03-04'] && resolve());
  });
  showInCalendar(written);
  await shown;
  calendar.destroy();
  queryClient.clear();
});
