import { openTestApp } from '../../scripts/jest/openTestApp';
import { press } from './testPresses';

const app = openTestApp(async () => ({
  ...(await import('./quizResults')),
  ...(await import('./unfinishedQuiz')),
  ...(await import('@/server-access/outbox/sendWaiting')),
}));

const profileOnServer = async (person: string) => {
  const { data } = await app.authStrapi(app.server.idTokenOf(person), {});
  return data?.userData?.user_details;
};

test('a quiz goes on where it was left, and a result that was refused comes with the next one', async () => {
  await app.signIn();
  const quiz = app.resumeQuiz();
  press(quiz, 'oiliness', [1, 1, 1]);
  await app.server.refuse({ path: '/api/user-datas', status: 500, times: 1 });
  await app.saveResults(app.resultsOf(quiz.getState(), 'oiliness'));
  expect(app.toastStore.getState().toasts).toHaveLength(1);
  expect(app.userDetails.getState().skinType).toBeNull();
  press(quiz, 'sensitivity', [3, 1, 2]);

  const resumed = app.resumeQuiz();
  const { dimensions, concerns } = quiz.getState();
  expect(resumed.getState()).toMatchObject({ dimensions, concerns });

  press(resumed, 'sensitivity', [3, 1, 2, 1]);
  await app.saveResults(app.resultsOf(resumed.getState(), 'sensitivity'));
  expect(app.toastStore.getState().toasts).toHaveLength(0);
  expect(await profileOnServer('person-1')).toMatchObject({
    skinType: 'oily',
    dimension_sensitivity: 'sensitive',
    skinConcerns: ['concern_sensitized'],
  });
  app.forgetQuiz();
});

test('refused results reach the server at the next start, without what was set by hand meanwhile', async () => {
  await app.signIn();
  const quiz = app.resumeQuiz();
  press(quiz, 'oiliness', [1, 1, 1]);
  press(quiz, 'sensitivity', [3, 1, 2, 1]);
  await app.server.refuse({ path: '/api/user-datas', status: 500, times: 2 });
  await app.saveResults(app.resultsOf(quiz.getState(), 'oiliness'));
  await app.saveResults(app.resultsOf(quiz.getState(), 'sensitivity'));
  app.forgetQuiz();
  await app.userDetails.getState().setSingleDetail({ skinType: 'dry' });

  await app.sendWaiting();
  expect(await profileOnServer('person-2')).toMatchObject({
    skinType: 'dry',
    dimension_sensitivity: 'sensitive',
    skinConcerns: ['concern_sensitized'],
  });
});

test('a quiz that was left more than a week ago begins anew', () => {
  press(app.resumeQuiz(), 'oiliness', [1, 1, 1]);
  const left = Date.now();
  const outcomeAfter = (days: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(left + days * 24 * 60 * 60 * 1000);
    return app.resumeQuiz().getState().dimensions.oiliness.outcome;
  };
  expect([outcomeAfter(6), outcomeAfter(8)]).toEqual(['oily', null]);
  jest.restoreAllMocks();
});

test('a result leaves alone what the user has set by hand since the one before', async () => {
  await app.signIn();
  const quiz = app.resumeQuiz();
  press(quiz, 'oiliness', [1, 1, 1]);
  await app.saveResults(app.resultsOf(quiz.getState(), 'oiliness'));
  await app.userDetails.getState().setSingleDetail({ skinType: 'dry' });
  press(quiz, 'sensitivity', [3, 1, 2, 1]);
  await app.saveResults(app.resultsOf(quiz.getState(), 'sensitivity'));
  expect(await profileOnServer('person-3')).toMatchObject({
    skinType: 'dry',
    dimension_sensitivity: 'sensitive',
  });
  app.forgetQuiz();
});

test('a dimension that stayed open is written as unknown, one that was not reached stays as it is', () => {
  const quiz = app.resumeQuiz();
  press(quiz, 'oiliness', [1, 3, 3]);
  const { profile, onboarding } = app.resultsOf(quiz.getState(), 'oiliness', false);
  expect(profile).toEqual({ skinType: null });
  expect(onboarding).toEqual({
    dimension_oiliness: { outcome: 'inconclusive', answers: { 1: 'A', 2: 'C', 3: 'Ac' }, concerns: [] },
  });
});

test('what was answered in two windows stays', () => {
  app.forgetQuiz();
  const windows = [app.resumeQuiz(), app.resumeQuiz()] as const;
  press(windows[0], 'oiliness', [1, 1, 1]);
  press(windows[1], 'sensitivity', [3, 1, 2]);
  const { oiliness, sensitivity } = app.resumeQuiz().getState().dimensions;
  expect(oiliness).toEqual(windows[0].getState().dimensions.oiliness);
  expect(sensitivity).toEqual(windows[1].getState().dimensions.sensitivity);
});
