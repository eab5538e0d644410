import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(
  async () => ({
    ...(await import('@/server-access/endpoints/learningLogs')),
    ...(await import('@/server-access/outbox/sendWaiting')),
    ...(await import('./logQueries')),
    ...(await import('./logWrites')),
  }),
  { 'content-quizzes': [{ id: 3, title: 'Sun' }], 'program-lessons': [{ id: 8, title: 'Pores' }] },
);

const useScreen = () => ({
  logs: app.useGetQuizLog().data,
  course: app.useGetLessonsIdLog(11),
  program: app.useGetAllLogs()?.program_lesson,
});
let now: () => ReturnType<typeof useScreen>;

const onServer = async () => (await app.getQuizLogs()).data.log_quizzes;
const logsPath = '/api/log-quizzes';

beforeEach(async () => {
  await app.signIn();
  now = await app.show(useScreen);
});

test('a quiz has one log, whoever began it, and answers wait on the device until the server has them', async () => {
  await app.until(() => now().logs !== undefined);
  // Another phone starts the quiz after this one has cached the list of logs.
  const user_id = app.userDetails.getState().user_strapi_id!;
  await app.quizLogCreate({ user_id, quiz_id: 3, start_date: '2027-01-02' });
  await app.saveQuizLog(3);
  expect(await onServer()).toMatchObject([{ quiz_id: 3, start_date: '2027-01-02' }]);

  await app.server.refuse({ path: logsPath, status: 503 });
  await expect(app.saveQuizLog(3, { answers: { indexAnswers: { 1: 2 } } })).rejects.toThrow();
  app.keepQuizLog(3, { completed: true, outcome: '0' });
  await app.settled();
  const whole = { quiz_id: 3, answers: { indexAnswers: { 1: 2 } }, completed: true, outcome: '0' };
  expect(now().logs).toMatchObject([whole]);
  expect(await onServer()).toMatchObject([{ answers: null }]);

  await app.server.allowAll();
  await app.sendWaiting();
  await app.settled();
  expect(await onServer()).toMatchObject([whole]);
  expect(now().logs).toMatchObject([whole]);
});

test('what arrives at the server after the list has left it is seen all the same', async () => {
  const user_id = app.userDetails.getState().user_strapi_id!;
  await app.quizLogCreate({ user_id, quiz_id: 3, start_date: '2027-01-02' });
  await app.server.refuse({ path: logsPath, method: 'PUT', hold: true });
  void app.queryClient.resetQueries();
  const isSent = app.saveQuizLog(3, { completed: true });
  await app.until(() => now().logs !== undefined);
  await app.server.letGo();
  await isSent;
  await app.settled();
  expect(now().logs).toMatchObject([{ quiz_id: 3, completed: true }]);
});

test('lesson 7 of a course is another one than lesson 7 of the program', async () => {
  const done = { completed: true };
  await Promise.all([
    app.saveLessonLog({ lesson_id: 7, program_id: 11 }, done),
    app.saveLessonLog({ lesson_id: 8 }, done),
  ]);
  await app.settled();
  expect([[...now().course!], [...now().program!]]).toEqual([[7], [[8, 'completed']]]);
});
