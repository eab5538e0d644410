import type { RoutineStreak } from '@/server-access/endpoints/userRecord';

/**
 * The streak after a day's completion flipped ({ today, streak: null }) or after the days were counted anew
 * ({ today, streak }).
 */
export function nextRoutineStreak(
  current: RoutineStreak | null,
  next: RoutineStreak | null | undefined,
): RoutineStreak {
  if (!next) return current ?? { today: null, streak: null };
  if (current?.streak === null || current?.streak === undefined) return next;
  if (next.today === true && !current.today) return { today: true, streak: current.streak + 1 };
  if (next.today === false && current.today) return { today: false, streak: Math.max(0, current.streak - 1) };
  if (next.streak !== null && next.streak !== undefined && next.streak !== current.streak) return next;
  return current;
}
