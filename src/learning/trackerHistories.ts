import { reconstructProductDataFromLog, type LoggedProduct } from '@/routine-core/logs/routineLog';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import type { JourneyLogs } from '@/server-access/endpoints/learningLogs';
import { isRecord } from '@/server-access/isRecord';

export interface UsedProduct {
  id: number;
  name: string;
  isUsed: boolean;
}

/** The products due in the morning and in the evening, from a log of the first tracker or of today's. */
export function routineOf(log: RoutineLog): Record<'am' | 'pm', UsedProduct[]> {
  const products = (reconstructProductDataFromLog([log]) || {})[log.log_date] ?? [];
  // The first tracker logged morning and evening in separate entries, with or without a flag; today's sets a flag for
  // each half of the day in which the product was due.
  const isDue = ({ used }: LoggedProduct, half: 'am' | 'pm') =>
    used[half] !== undefined || Object.keys(used).join() === half;
  const half = (name: 'am' | 'pm') =>
    products
      .filter((product) => isDue(product, name))
      .map(({ id, brand, name: product, used }) => ({
        id,
        name: [brand, product].filter(Boolean).join(' '),
        isUsed: used[name] === true,
      }));
  return { am: half('am'), pm: half('pm') };
}

/** The user's ratings of their skin on a day. */
export const evaluationsOf = (log: unknown): [dimension: string, value: string | undefined][] =>
  Object.entries(isRecord(log) ? log : {}).map(([dimension, entry]) => {
    const value = isRecord(entry) ? entry.value : undefined;
    return [dimension, value == null || value === '' ? undefined : String(value)];
  });

export interface RegionPhoto {
  photo_url: string;
  log_date: string;
}

/** Groups photos by the part of the face, the newest first. */
export function photosByRegion(
  logs: NonNullable<JourneyLogs['log_photo_logs']>,
): [region: string, photos: RegionPhoto[]][] {
  const groups = new Map<string, RegionPhoto[]>();
  for (const { log_date, photo_log } of logs) {
    for (const [region, photo] of Object.entries(isRecord(photo_log) ? photo_log : {})) {
      const photo_url = isRecord(photo) && photo.photo_url;
      if (typeof photo_url !== 'string' || !photo_url) continue;
      groups.set(region, [...(groups.get(region) ?? []), { photo_url, log_date }]);
    }
  }
  return [...groups].map(([region, photos]) => [
    region,
    photos.sort((one, other) => other.log_date.localeCompare(one.log_date)),
  ]);
}

/** The tracker's summary of some weeks of logs; its texts are written later and can be missing. */
export interface CalibrationResults {
  weekly_summary?: { key: string; status: string }[] | null;
  routine_consistency?: {
    missed_days?: number;
    overall?: number;
    am?: number;
    pm?: number;
    steps?: Record<string, number> | null;
  } | null;
  lifestyle_events?: { totalEvents?: number; eventCounts?: Record<string, number> | null } | null;
  results?: Partial<Record<'weekly_summary' | 'routine_consistency' | 'lifestyle_events', string>> | null;
}

export const readCalibration = (results: unknown): CalibrationResults | undefined =>
  isRecord(results) ? results : undefined;
