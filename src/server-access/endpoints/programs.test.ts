import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./programs'), {
  'content-quizzes': [
    {
      id: 1,
      title: 'Know your skin',
      locale: 'en',
      fromPrograms: false,
      questionsAnswers: [{ question: 'Dry?', answers: [{ id: 1, answer: 'Yes' }] }],
    },
  ],
  'program-bundles': [{ id: 1, name: 'Basics', locale: 'en', programs: [1] }],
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
  'program-sessions': [{ id: 1, title: 'First', lessons: [1], program_lesson: 1 }],
  'program-session-items': [{ id: 1, program_lesson: 1, lesson_quiz: 1 }],
  'program-lessons': [{ id: 1, title: 'Cleansing', mux_video: { playback_id: 'x' } }],
});

test('programs with their lessons', async () => {
  const { api } = app;
  expect((await api.getProgramBundle(1)).data.data.programs).toHaveLength(1);
  expect((await api.getProgramBundleSimple(1)).data.data.id).toBe(1);
  const lessons = [{ program_lesson: { id: 1 }, lesson_quiz: { id: 1 } }];
  expect((await api.getProgram(1)).data.data).toMatchObject({
    schedule: [{ lessons }],
    program_speakers: [{ name: 'Ana' }],
  });
  expect((await api.getProgramPreview(1)).data.data.schedule).toMatchObject([{ lessons }]);
  expect((await api.getAvailablePrograms()).data.data[0]?.schedule).toMatchObject([
    { program_lesson: { id: 1 } },
  ]);
});
