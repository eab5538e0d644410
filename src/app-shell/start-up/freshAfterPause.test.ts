import type { AppActivity } from '@/platform/app-state/appState';

import { openTestApp } from '../../../scripts/jest/openTestApp';

let moveApp: (state: AppActivity) => void;
jest.mock('@/platform/app-state/appState', () => ({
  isAppActive: () => true,
  onAppStateChange: (listener: typeof moveApp) => {
    moveApp = listener;
    return () => undefined;
  },
}));
jest.mock('@/platform/windows/onWindowFocus', () => ({ onWindowFocus: () => () => undefined }));
// Work that waits for an idle moment isn't part of this test.
jest.mock('@/platform/app-state/whenIdle', () => ({ whenIdle: () => undefined }));

const app = openTestApp(async () => ({
  ...(await import('@/account/keepAnswer')),
  ...(await import('@/account/session/exchangeSession')),
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/server-access/endpoints/account')),
  ...(await import('./FreshAfterPause')),
}));

const minute = 60_000;

function returnAfter(pause: number) {
  moveApp('background');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + pause);
  moveApp('active');
  clock.mockRestore();
}

test('after a long pause the app knows what another phone has changed', async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  await app.exchangeSession(app.currentCloudUser()!, 'en');
  await app.show(() => app.FreshAfterPause());
  const name = () => app.userDetails.getState().name;
  const signIns = async () =>
    (await app.server.requests()).filter(({ path }) => path === '/api/firebase/auth');

  await app.setUserData(app.userDetails.getState().user_details_id!, { name: 'Ana' });
  await app.server.forgetRequests();
  returnAfter(minute);
  await app.settled();
  expect(await signIns()).toEqual([]);
  returnAfter(20 * minute);
  await app.until(() => name() === 'Ana');
});

test('after the shortest pause the app knows that somebody has become pregnant', async () => {
  await app.signIn();
  await app.show(() => app.FreshAfterPause());
  const profile = () => app.userDetails.getState();
  const onOtherPhone = { lifestyleChoices: ['tag_pregnant'], skinConcerns: ['concern_rosacea'] };
  await app.setUserData(profile().user_details_id!, onOtherPhone);

  await app.server.refuse({ path: '/api/user-datas', status: 500 });
  await app.keepAnswer({ skinConcerns: ['concern_eczema'] });
  const before = profile();
  returnAfter(0);
  await app.settled();
  expect(profile()).toBe(before);

  await app.server.allowAll();
  returnAfter(0);
  await app.until(() => profile().lifestyleChoices.includes('tag_pregnant'));
  // An unsent change on this phone is newer than the server's profile.
  expect(profile().skinConcerns).toEqual(['concern_eczema']);
});
