import { nextDateCheck } from './dayClock';
import { lastEvening, nightEnds } from './lastEvening';
import { useClock } from './useClock';

const minute = 60_000;
/** When to look at the clock again: at midnight, and every minute of the night, until it ends. */
const nextLook = (now: Date) => Math.min(nextDateCheck(now), now.getHours() < nightEnds ? minute : Infinity);

/** After midnight, the day whose evening can still be finished, kept current while the screen is shown. */
export const useLastEvening = (): string | undefined => useClock(lastEvening, nextLook);
