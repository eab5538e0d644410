import { localDate, nextDateCheck } from './dayClock';
import { useClock } from './useClock';

const today = () => localDate();

/** Today's local date as "YYYY-MM-DD", kept current while the screen is shown. */
export const useToday = (): string => useClock(today, nextDateCheck);
