import { Platform } from 'react-native';

import { pictureSource } from './pictureSource';

const mockPhoto = { uri: 'file:///photo.jpg', width: 3, height: 4 };

const mockCamera = jest.fn(async () => ({ assets: [mockPhoto] }));
const mockKept = jest.fn();

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [mockPhoto] }),
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: () => mockCamera(),
  getPendingResultAsync: async () => mockKept(),
}));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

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

test('the photo during which Android ended the app is not taken again', async () => {
  mockKept.mockReturnValueOnce({
    canceled: false,
    assets: [{ uri: 'file:///kept.jpg', width: 4, height: 3 }],
  });
  expect(await pictureSource.take()).toMatchObject({ path: 'file:///kept.jpg' });
  expect(mockCamera).not.toHaveBeenCalled();

  mockKept.mockReturnValue(null);
  expect(await pictureSource.take()).toMatchObject({ path: mockPhoto.uri });
});
