import { t } from './t';

/** Seconds as "2 min 5 sec", in the interface language. */
export function getDuration(seconds?: number): string {
  const whole = Math.round(seconds || 0);
  return t('controls.duration', { minutes: Math.floor(whole / 60), seconds: whole % 60 });
}

/** "3:05" as "3 min 05 sec". */
export function getDurationStr(duration?: string): string {
  const [minutes, seconds] = duration?.split(':') ?? [];
  return seconds === undefined ? getDuration(0) : t('controls.duration', { minutes, seconds });
}
