import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const day = '2026-03-04';

const app = openTestEndpoints(() => import('./learningLogs'), {
  'content-quizzes': [
    {
      id: 1,
      title: 'Know your skin',
      locale: 'en',
      fromPrograms: false,
      questionsAnswers: [{ question: 'Dry?', answers: [{ id: 1, answer: 'Yes' }] }],
    },
  ],
  programs: [
    {
      id: 1,
      name: 'Module 1',
      locale: 'en',
      available: true,
      schedule: [1],
      program_speakers: [{ name: 'Ana' }],
    },
  ],
  'program-lessons': [{ id: 1, title: 'Cleansing', mux_video: { playback_id: 'x' } }],
  'skin-journey-templates': [{ id: 1, title: 'Journey', blocks: [{ values: [1] }] }],
});

test('how far somebody is in programs, lessons and quizzes', async () => {
  const { api, mine } = app;
  expect((await api.getSingleTrackerTemplate(1)).data.data.blocks).toBeTruthy();

  const program = (await api.programLogCreate({ ...mine, program: 1, program_id: 1 })).data.data;
  await api.programLogUpdate(program.id, { start_date: day });
  expect((await api.getProgramLogs()).data.log_program_progresses).toMatchObject([
    { program_id: 1, start_date: day },
  ]);
  const lesson = (await api.lessonLogCreate({ ...mine, lesson_id: 1 })).data.data;
  await api.lessonLogUpdate(lesson.id, { completed: true });
  expect((await api.getLessonLogs()).data.log_program_lessons).toMatchObject([
    { lesson_id: 1, completed: true },
  ]);
  const quiz = (await api.quizLogCreate({ ...mine, quiz_id: 1 })).data.data;
  await api.quizLogUpdate(quiz.id, { outcome: '80' });
  expect((await api.getQuizLogs()).data.log_quizzes).toMatchObject([{ quiz_id: 1, outcome: '80' }]);
  const phase = (await api.logPhaseLogCreate({ ...mine, log_phase_id: 1 })).data.data;
  await api.logPhaseLogUpdate(phase.id, { completed: true });
  expect((await api.getPhaseLogs()).data.log_log_phases).toMatchObject([{ completed: true }]);
  expect((await api.getAllProgramLogs()).data).toMatchObject({ log_photo_logs: [], daily_logs: [] });
});

test('years of routines hide nothing that the guided program has kept', async () => {
  const { api, user } = app;
  const product_log = Array.from({ length: 500 }, (_, id) => ({
    id,
    name: 'x'.repeat(250),
    brand: 'x'.repeat(200),
  }));
  for (let day = 0; day < 40; day += 1)
    expect(
      (await user.post('log-tracker-routines', { data: { log_date: `day ${day}`, product_log } })).status,
    ).toBe(200);
  expect((await api.getAllProgramLogs()).data).toMatchObject({ log_photo_logs: [], daily_logs: [] });
  expect((await api.getRoutineHistory(1)).data.data[0]).toMatchObject({ log_date: 'day 0' });
});
