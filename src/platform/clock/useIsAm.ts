import { is_am } from './dayClock';
import { useClock } from './useClock';

const isMorning = () => is_am();
const everyMinute = () => 60_000;

/** `is_am`, kept current while the screen is shown. */
export const useIsAm = (): boolean => useClock(isMorning, everyMinute);
