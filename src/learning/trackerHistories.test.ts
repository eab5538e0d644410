import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';

import { evaluationsOf, photosByRegion, routineOf } from './trackerHistories';

describe('the routine of a day', () => {
  const routine = (log: Partial<RoutineLog>) =>
    routineOf({ id: 1, user_id: 1, log_date: '2027-01-02', ...log });
  const cleanser = { id: 1, name: 'Velora Gel cleanser' };

  test('as the first tracker wrote it', () => {
    const entry = { product_id: 1, productName: 'Gel cleanser', brand: 'Velora' };
    const product_log = { am: [entry], pm: [entry] };
    expect(routine({ product_log, routine_log: { am: { 1: true }, pm: {} } })).toEqual({
      am: [{ ...cleanser, isUsed: true }],
      pm: [{ ...cleanser, isUsed: false }],
    });
  });

  test('as today’s routine writes it', () => {
    const product_log = [
      { id: 1, name: 'Gel cleanser', brand: 'Velora' },
      { id: 2, name: 'Night cream' },
    ];
    const routine_log = { amList: { 1: true }, pmList: { 1: false, 2: true } };
    expect(routine({ product_log, routine_log })).toEqual({
      am: [{ ...cleanser, isUsed: true }],
      pm: [
        { ...cleanser, isUsed: false },
        { id: 2, name: 'Night cream', isUsed: true },
      ],
    });
  });

  test('before anything of it was saved', () => {
    expect(routine({ product_log: null, routine_log: null })).toEqual({ am: [], pm: [] });
  });
});

test('what was said of the skin, and what wasn’t', () => {
  const log = { acne_severity: { value: 'mild' }, redness: {}, skin_texture_left: { value: 0 } };
  expect(evaluationsOf(log)).toEqual([
    ['acne_severity', 'mild'],
    ['redness', undefined],
    ['skin_texture_left', '0'],
  ]);
  expect(evaluationsOf(null)).toEqual([]);
});

test('photos stand by the part of the face, the newest first', () => {
  const photo = (name: string) => ({ photo_url: `https://photos.example/${name}`, photo_name: name });
  const logs = [
    { id: 1, log_date: '2024-01-02', photo_log: { full_front: photo('old'), neck: photo('neck') } },
    { id: 2, log_date: '2024-01-05', photo_log: { full_front: photo('new'), forehead: { photo_url: null } } },
    { id: 3, log_date: '2024-01-06', photo_log: null },
  ];
  const dates = photosByRegion(logs).map(([region, photos]) => [
    region,
    photos.map(({ log_date }) => log_date),
  ]);
  expect(dates).toEqual([
    ['full_front', ['2024-01-05', '2024-01-02']],
    ['neck', ['2024-01-02']],
  ]);
});
