import type { RecordData } from '../content/contentStore';
import { dateOf, type AccountWriter } from './accountWriter';
import { addressOf, trackerDays, trackerPhotos } from './demoPictures';

/** What the first tracker of the app wrote: its histories still show it. */
export function oldTrackerLogs({ day }: Pick<AccountWriter, 'day'>): Record<string, RecordData[]> {
  const date = (daysAgo: number) => dateOf(day(daysAgo));
  return {
    'log-tracker-routines': [161, 160].map((daysAgo) => ({
      log_date: date(daysAgo),
      product_log: {
        am: [{ product_id: 1, productName: 'Gel cleanser', brand: 'Negevra' }],
        pm: [{ product_id: 1, productName: 'Gel cleanser', brand: 'Negevra' }],
      },
      routine_log: { am: { 1: true }, pm: { 1: daysAgo === 160 } },
    })),
    'log-journey-events': [{ log_date: date(160), events_log: [12, 18] }],
    'log-photo-logs': trackerDays.map(({ daysAgo, rating }) => ({
      log_date: date(daysAgo),
      photo_log: Object.fromEntries(
        trackerPhotos(day(daysAgo), rating).map(({ region, path }) => [
          region,
          { photo_url: addressOf(path), photo_name: `${region}-${date(daysAgo)}` },
        ]),
      ),
    })),
    'log-daily-logs': [
      {
        log_date: date(160),
        evaluation_log: { oil_production: { value: '3' }, acne_count: { value: '2' } },
      },
    ],
    'log-journey-calibrations': [
      {
        calibration_date: date(155),
        calibration_results: {
          weekly_summary: [
            { key: 'acne_count', status: 'improved' },
            { key: 'oil_production', status: 'improved' },
            { key: 'skin_hydration', status: 'unchanged' },
          ],
          routine_consistency: { missed_days: 1, overall: 86, am: 100, pm: 72, steps: { cleanser: 86 } },
          lifestyle_events: { totalEvents: 2, eventCounts: { 'Gym day': 1, 'Not drinking enough water': 1 } },
        },
      },
    ],
  };
}
