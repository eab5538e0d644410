import { openTestApp } from '../../../scripts/jest/openTestApp';

const app = openTestApp(() => import('./changeIngredientList'));

const onServer = async () => {
  const { data } = await app.authStrapi(app.server.idTokenOf('person-1'), {});
  return data?.userData?.user_details?.blacklisted;
};

test('of quick bans none is lost, and a refused one is told and leaves the others', async () => {
  await app.signIn();
  const ban = (name: string) => app.changeIngredientList('blacklisted', { add: [name] });
  expect(await Promise.all([ban('Linalool'), ban('Limonene'), ban('Linalool')])).toEqual([true, true, true]);
  expect(await onServer()).toEqual(['Linalool', 'Limonene']);

  await app.server.refuse({ path: '/api/user-datas', status: 500, times: 1 });
  const answers = [ban('Citral'), app.changeIngredientList('blacklisted', { remove: ['Linalool'] })];
  expect(await Promise.all(answers)).toEqual([false, true]);
  expect(app.toastStore.getState().toasts).toHaveLength(1);
  expect(app.userDetails.getState().blacklisted).toEqual(['Limonene']);
  expect(await onServer()).toEqual(['Limonene']);
});
