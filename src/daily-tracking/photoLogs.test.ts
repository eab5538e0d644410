import type { DayPhotos } from './photoDocuments';
import { photoBoxesOf, photoDaysOf, photoIdOf } from './photoLogs';

const entry = (region: string, time: string, firebase_uri = `https://files/${time}`) => {
  const created_at = `2025-03-04T${time}:00.120Z`;
  const id = photoIdOf(region, created_at);
  return [id, { region, created_at, firebase_uri, file_name: id, firebase_name: id }] as const;
};
const day: DayPhotos = Object.fromEntries([
  entry('eye', '07:05'),
  entry('full_front', '08:00'),
  entry('chin', '08:30'),
  entry('full_front', '09:00'),
  entry('forehead', '09:30', ''),
]);

test('the card shows the regions in their order, the newest photo first, and what is still missing', () => {
  const { photos, empty } = photoBoxesOf(day);
  expect(photos.map(({ id }) => id)).toEqual([
    'full_front_2025-03-04T09-00-00-120Z',
    'full_front_2025-03-04T08-00-00-120Z',
    'eye_2025-03-04T07-05-00-120Z',
  ]);
  expect(empty).toEqual(['left_side', 'right_side', 'forehead', 'nose_mouth']);
});

test('the history has the newest day first, each with its regions together, and no day without photos', () => {
  const days = photoDaysOf({ '2025-03-01': day, '2025-03-05': {}, '2025-03-04': day });
  expect(days.map(({ date }) => date)).toEqual(['2025-03-04', '2025-03-01']);
  expect(days[0]!.photos.map(({ region }) => region)).toEqual([
    'eye',
    'full_front',
    'full_front',
    'chin',
    'forehead',
  ]);
});
