import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { useUserUID } from '@/account/userHooks';
import { useLastEvening } from '@/platform/clock/useLastEvening';
import { useToday } from '@/platform/clock/useToday';
import { storage } from '@/platform/storage/storage';
import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import { forSameAccount } from '@/server-access/accountScope';
import { queryClient } from '@/server-access/queryClient';
import { calculateStreak, routineStreakKey } from '@/daily-stats/calculateStreak';

const startKey = 'routineStreak.start';

async function countStreak(uid: string, today: string, openDay: string) {
  const { changeState, setRoutineStreak } = userDetails.getState();
  // Forgets at midnight that yesterday was completed, or completing today's routine wouldn't count as a change.
  changeState({ routine_streak: { today: null, streak: null } });
  const knownStart = storage.getString(startKey);
  const counted = await forSameAccount(calculateStreak(uid, today, { knownStart, openDay }));
  storage.set(startKey, dateOf(dayOf(today) - counted.streak + Number(counted.today)));
  const changedMeanwhile = userDetails.getState().routine_streak.today;
  setRoutineStreak(counted);
  if (changedMeanwhile !== null) setRoutineStreak({ today: changedMeanwhile, streak: null });
  return counted;
}

const countAgainAfterFailure = () =>
  void queryClient.refetchQueries({
    queryKey: routineStreakKey,
    predicate: ({ state }) => state.status === 'error',
  });

/**
 * The streak in days, null while it isn't known. It is counted at midnight and when the night ends; in between, the
 * day's statistics move it.
 */
export function useRoutineStreak(): { streak: number | null; isLoading: boolean } {
  const uid = useUserUID();
  const today = useToday();
  const openDay = useLastEvening() ?? today;
  const streak = userDetails(({ routine_streak }) => routine_streak.streak);
  const { isFetching } = useQuery({
    queryKey: [...routineStreakKey, today, openDay],
    queryFn: () => countStreak(uid!, today, openDay),
    enabled: Boolean(uid),
    // Not cached: the result is kept in a store that holds a single day, and a flight can lead back to the day before.
    gcTime: 0,
  });
  useFocusEffect(countAgainAfterFailure);
  return { streak, isLoading: isFetching && streak === null };
}
