import { ownFileOf } from './usePhotoFiles';

const linkTo = (path: string) =>
  `https://files.example/v0/b/velora/o/${encodeURIComponent(path)}?alt=media&token=x`;

test('a download address leads to the file, whatever else stands in it', () => {
  expect(ownFileOf(linkTo('scans/u1/photo_log_x.png'), 'scans/u1')).toBe('scans/u1/photo_log_x.png');
});

test.each(['scans/u2/x.png', 'scans/u11/x.png', 'faceScanner/u1/x.png', 'scans/u1/../u2/x.png', ''])(
  'no link to "%s" deletes anything of scans/u1',
  (path) => expect(() => ownFileOf(linkTo(path), 'scans/u1')).toThrow(),
);
