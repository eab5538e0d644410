/*
 * Checks which pictures the reader turns from SVG into PNG, using one service that answers each
 * path with the same drawing.
 */
import { pictureToken } from '../demo-account/demoPictures';
import { createPhotoReader } from './photoReader';

const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40"/>';
const read = createPhotoReader(() => [
  { name: 'files', handle: async () => ({ status: 200, body: drawing }) },
]);

test.each([
  ['/pictures/scenes/heat.svg', true],
  [`/v0/b/x/o/face.png?token=${pictureToken}`, true],
  ['/v0/b/x/o/face.png?token=other', false],
  [`/uploads/x.svg?token=${pictureToken}`, false],
  [`/pictures/../uploads/x.svg`, false],
])('the server decodes its own drawings, and no others: %s', async (path, isOwn) => {
  // `URL` resolves the `..`, so the last case asks for /uploads/x.svg, which counts as an upload.
  const bytes = await read(`http://localhost${path}`);
  // Bytes 1 to 3 tell the formats apart, since a PNG has its name there and the untouched drawing
  // begins with "<svg".
  expect(bytes?.toString('latin1', 1, 4)).toBe(isOwn ? 'PNG' : 'svg');
});
