import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/server-access/endpoints/account')),
  ...(await import('./feedbacks')),
}));
beforeEach(app.signIn);

test('feedback also reaches a server that shows nobody what it has', async () => {
  await app.server.refuse({ path: '/api/user-satisfactions', method: 'GET', status: 403 });
  await app.feedbacks.add({ satisfaction: 2, feedback: 'Too blue' });
  await app.server.allowAll();
  expect((await app.getSatisfactions()).data.data).toMatchObject([{ satisfaction: 2, feedback: 'Too blue' }]);
});
