import { Platform } from 'react-native';

import { pictureSource } from './pictureSource';

const mockPhoto = { uri: 'file:///photo.jpg', width: 3, height: 4 };

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [mockPhoto] }),
}));

test('an iPhone hands a picture over once its gallery is out of the way of the next dialog', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const chosen = jest.fn();
  void pictureSource.choose().then(chosen);
  await jest.advanceTimersByTimeAsync(400);
  expect(chosen).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(400);
  expect(chosen).toHaveBeenCalledWith({ path: mockPhoto.uri, width: 3, height: 4 });
});
