import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('./keepAnswer')),
  ...(await import('@/server-access/outbox/sendWaiting')),
}));

test('an answer that was refused is there again after a restart, and reaches the server', async () => {
  await app.signIn();
  await app.server.refuse({ path: '/api/user-datas', status: 500, times: 1 });
  await app.keepAnswer({ name: 'Ada' });
  expect(app.userDetails.getState().name).toBe('Ada');
  expect(app.toastStore.getState().toasts).toHaveLength(1);

  // A restart of the app: the profile is the server's again, without the answer.
  app.userDetails.setState({ name: 'Grace' });
  await app.sendWaiting();
  expect(app.userDetails.getState().name).toBe('Ada');
  const { data } = await app.authStrapi(app.server.idTokenOf('person-1'), {});
  expect(data?.userData?.user_details?.name).toBe('Ada');
});
