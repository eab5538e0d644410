import { seededRandom } from '../catalogue/seededRandom';
import type { AccountWriter } from './accountWriter';
import type { DemoDay } from './demoDays';

/** Skin ratings, moods and notes. */
export function seedDiary({ create, at }: AccountWriter, days: readonly DemoDay[]) {
  for (const { daysAgo, start, date: log_date, skin, moods, note } of days) {
    const random = seededRandom(`demo diary ${daysAgo}`);
    const time = (hour: number) => start.hour(hour).minute(random.whole(0, 59));
    if (skin) {
      const { rating, tags: skin_tags } = skin;
      at(time(7), () => create('log-skin-ratings', { log_date, rating, skin_tags }));
    }
    moods.forEach((rating, place) =>
      at(time(12 + place * 7), () => create('log-mood-ratings', { log_date, rating })),
    );
    if (note) at(time(21), () => create('log-routine-notes', { log_date, note }));
  }
}
