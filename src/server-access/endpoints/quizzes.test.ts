import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./quizzes'), {
  'content-quizzes': [
    {
      id: 1,
      title: 'Know your skin',
      locale: 'en',
      fromPrograms: false,
      questionsAnswers: [{ question: 'Dry?', answers: [{ id: 1, answer: 'Yes' }] }],
    },
  ],
});

test('quizzes', async () => {
  const { api } = app;
  expect((await api.getAllQuizzes('en')).data.data[0]?.questionsAnswers?.[0]?.answers).toHaveLength(1);
  expect((await api.getQuiz(1)).data.data.title).toBe('Know your skin');
});
