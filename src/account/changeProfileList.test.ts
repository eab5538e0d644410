import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/server-access/endpoints/account')),
  ...(await import('@/server-access/outbox/sendWaiting')),
  ...(await import('./changeProfileList')),
  ...(await import('./unsentAnswers')),
}));
beforeEach(app.signIn);

const profile = () => app.userDetails.getState().user_details_id!;
const onServer = async () => (await app.getUserData(profile(), ['blacklisted'])).data.data.blacklisted;
const ban = (name: string) => app.changeProfileList('blacklisted', { add: [name] });

test('of quick bans none is lost, and a refused one is told and leaves the others', async () => {
  expect(await Promise.all([ban('Linalool'), ban('Limonene'), ban('Linalool')])).toEqual([true, true, true]);
  expect(await onServer()).toEqual(['Linalool', 'Limonene']);

  await app.server.refuse({ path: '/api/user-datas', method: 'PUT', status: 500, times: 1 });
  const answers = [ban('Citral'), app.changeProfileList('blacklisted', { remove: ['Linalool'] })];
  expect(await Promise.all(answers)).toEqual([false, true]);
  expect(app.toastStore.getState().toasts).toMatchObject([{ description: expect.stringContaining('[500]') }]);
  expect(app.userDetails.getState().blacklisted).toEqual(['Limonene']);
  expect(await onServer()).toEqual(['Limonene']);
});

test('what another phone has banned or allowed meanwhile stays so', async () => {
  await ban('Linalool');
  await app.setUserData(profile(), { blacklisted: ['Limonene'] });
  // When the server's list can't be read, it must not be overwritten.
  await app.server.refuse({ path: '/api/user-datas', method: 'GET', status: 500, times: 1 });
  expect(await ban('Citral')).toBe(false);
  expect(await ban('Citral')).toBe(true);
  expect(await onServer()).toEqual(['Limonene', 'Citral']);
  expect(app.userDetails.getState().blacklisted).toEqual(['Limonene', 'Citral']);
});

test('what could not be sent counts here, and neither a later change nor another phone loses it', async () => {
  await ban('Linalool');
  await app.server.refuse({ path: '/api/user-datas', status: 500 });
  await app.keepListChange('blacklisted', { add: ['Citral', 'Limonene'], remove: ['Linalool'] });
  expect(app.userDetails.getState().blacklisted).toEqual(['Citral', 'Limonene']);
  // The lists after a reload: the server's profile with the unsent changes.
  expect(app.unsentAnswers({ blacklisted: ['Linalool', 'Geraniol'] })).toEqual({
    blacklisted: ['Geraniol', 'Citral', 'Limonene'],
  });

  await app.server.allowAll();
  await app.setUserData(profile(), { blacklisted: ['Linalool', 'Geraniol'] });
  expect(await app.changeProfileList('blacklisted', { remove: ['Citral'] })).toBe(true);
  await app.sendWaiting();
  expect(await onServer()).toEqual(['Geraniol', 'Limonene']);
  expect(app.unsentAnswers({})).toEqual({});
});

test('where the server sends the profile only with the sign-in, a change that counts already is still sent', async () => {
  await app.server.refuse({ path: '/api/user-datas', method: 'GET', status: 405 });
  await app.keepListChange('blacklisted', { add: ['Citral'] });
  await app.server.allowAll();
  expect(await onServer()).toEqual(['Citral']);
});
