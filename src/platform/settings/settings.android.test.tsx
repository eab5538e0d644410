import { Platform } from 'react-native';

test("an iPhone isn't sent to Android's store", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { settings } = await import('./settings');
  expect(settings.storeListing).not.toContain('google');
});
