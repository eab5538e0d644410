import { getPhoto } from './userPhotos';

const mockChange = jest.fn(async (path: string, _change: object) => ({
  path: `${path}.jpg`,
  width: 800,
  height: 600,
}));

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///IMG_1.HEIC', width: 4032, height: 3024 }],
  }),
}));
jest.mock('@/platform/pictures/changePicture', () => ({
  changePicture: (path: string, change: object) => mockChange(path, change),
}));

it('makes a small JPEG of a picture that is sent without being cut', async () => {
  const photo = await getPhoto('gallery', { isCropped: false });
  expect(photo?.path).toBe('file:///IMG_1.HEIC.jpg');
  expect(mockChange.mock.calls[0]?.[1]).toMatchObject({ resize: { width: 800 } });
});
