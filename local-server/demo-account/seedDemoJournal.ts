import type { Dayjs } from 'dayjs';

import type { DocumentStore } from '../cloud/documents/documentStore';
import { documentFields, type PlainValue } from '../cloud/documents/documentValue';
import type { FileStore } from '../cloud/files/fileStore';
import { firstStart } from '../frame/firstStart';
import type { ServerContext } from '../frame/service';
import { demoDays, type DemoDay } from './demoDays';
import { addressOf, demoPictures, demoUid, journalPhotos, pictureToken } from './demoPictures';
import { usedOn } from './demoRoutine';

/** The daily statistics and the photos of the demo account, as the app would have written them day by day. */
export function seedDemoJournal(context: ServerContext, documents: DocumentStore, files: FileStore) {
  const start = firstStart(context);
  const days = demoDays(start);
  const put = (
    collection: string,
    { date, start: midnight }: DemoDay,
    record: Record<string, PlainValue>,
  ) => {
    const time = midnight.hour(22).toISOString();
    const path = `routine_journal/${demoUid}/${collection}/${date}`;
    documents.put({ path, fields: documentFields(record), createTime: time, updateTime: time });
  };

  for (const day of days) {
    put('daily_stats', day, statisticsOf(day));
    const photos = journalPhotos(day).map(({ id, region, time, path }) => [
      id,
      {
        created_at: time.toISOString(),
        created_at_utc: utcDate(time),
        region,
        file_name: id,
        firebase_name: id,
        firebase_uri: addressOf(path),
      },
    ]);
    if (photos.length > 0) put('photos', day, Object.fromEntries(photos));
  }
  for (const { path, time, draw } of demoPictures(start, days)) {
    files.put(path, 'image/svg+xml', Buffer.from(draw()), time.valueOf(), pictureToken);
  }
}

const utcDate = (time: Dayjs) => time.toISOString().slice(0, 10);

function statisticsOf(day: DemoDay): Record<string, PlainValue> {
  const used = usedOn(day);
  const count = (half: 'am' | 'pm') => {
    const marks = [...used[half].values()];
    const done = marks.filter(Boolean).length;
    return { used: done, missed: marks.length - done, total: marks.length };
  };
  const [am, pm] = [count('am'), count('pm')];
  return {
    photos: day.photos.length,
    moods: day.moods.length,
    notes: day.note ? 1 : 0,
    skin_ratings: day.skin ? 1 : 0,
    products: am.used + pm.used > 0,
    am,
    pm,
    am_done: false,
    pm_done: false,
    routine_done: am.missed + pm.missed === 0,
    created_at_utc: utcDate(day.start),
  };
}
