const settingsOn = async (os: 'ios' | 'android') => {
  jest.resetModules();
  const { Platform } = await import('react-native');
  jest.replaceProperty(Platform, 'OS', os);
  return (await import('./settings')).settings;
};

test('a real installation offers the channels that it has, and each phone its own store', async () => {
  process.env.EXPO_PUBLIC_STORE_URL = 'https://play.google.com/store/apps/details?id=app';
  process.env.EXPO_PUBLIC_REDDIT_URL = 'https://www.reddit.com/r/velora';
  expect((await settingsOn('android')).channels.tiktok).toContain('/site/tiktok');
  process.env.EXPO_PUBLIC_CLOUD_PROJECT = 'real';
  const { storeListing, channels } = await settingsOn('android');
  expect(storeListing).toContain('google');
  expect(channels).toMatchObject({ reddit: process.env.EXPO_PUBLIC_REDDIT_URL, tiktok: '' });
  expect((await settingsOn('ios')).storeListing).toBe('');
});
