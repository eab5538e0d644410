import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const day = '2026-03-04';

const app = openTestEndpoints(() => import('./dailyLogs'));

test('the logs of a day', async () => {
  const { api, mine } = app;
  const log = { ...mine, log_date: day };
  const routineLog = (await api.routineLogCreate(log)).data.data;
  await api.routineLogUpdate(routineLog.id, { ...log, routine_log: { amList: { 1: true } } });
  const [found] = (await api.getRoutineLogByDate({ ...mine, today: day }, 'today')).data.data;
  expect(found).toMatchObject({ id: routineLog.id, routine_log: { amList: { 1: true } } });
  await expect(api.getRoutineLogByDate(mine, 'weekly' as 'basic')).rejects.toThrow('Invalid mode: weekly');

  const note = (await api.noteLogCreate({ ...log, note: 'Dry' })).data.data;
  await api.noteLogUpdate(note.id, { ...log, note: 'Less dry' });
  await api.noteLogCreate({ ...mine, log_date: '2026-03-05', note: 'Fine' });
  const pages = (await api.getNotesByDate({ ...mine, page: 1, pageSize: 1 }, 'basic')).data;
  expect(pages.data.map(({ note }) => note)).toEqual(['Fine']);
  expect((await api.getNotesByDate({ ...mine, today: day })).data.data).toMatchObject([{ note: 'Less dry' }]);
  await api.noteLogDelete(note.id);

  const mood = (await api.moodLogCreate({ ...log, rating: 'content' })).data.data;
  await api.moodLogUpdate(mood.id, { ...log, rating: 'radiant' });
  expect((await api.getMoodLogsByDate({ ...mine, today: day })).data.data).toMatchObject([
    { rating: 'radiant' },
  ]);
  await api.moodLogDelete(mood.id);

  const rating = (await api.skinLogCreate({ ...log, rating: 4, skin_tags: ['dry'] })).data.data;
  await api.skinLogUpdate(rating.id, { ...log, rating: 5 });
  expect((await api.getSkinRatingLogsByDate({ ...mine, today: day })).data.data).toMatchObject([
    { rating: 5, skin_tags: ['dry'] },
  ]);
  await api.skinLogDelete(rating.id);
});
