import { areaOf, dragFrame, wholePicture, type CropFrame, type CropHandle } from './cropFrame';

const middle: CropFrame = { left: 0.25, top: 0.25, right: 0.75, bottom: 0.75 };
const least = { x: 0.125, y: 0.25 };

test.each<[string, CropHandle, { x: number; y: number }, Partial<CropFrame>]>([
  [
    'the whole frame stops at the edges',
    'middle',
    { x: 0.5, y: -1 },
    { left: 0.5, right: 1, top: 0, bottom: 0.5 },
  ],
  ['a corner stops at the picture', ['left', 'top'], { x: -1, y: -1 }, { left: 0, top: 0 }],
  ['a corner keeps its distance', ['left', 'bottom'], { x: 1, y: -1 }, { left: 0.625, bottom: 0.5 }],
  ['the opposite one too', ['right', 'top'], { x: -1, y: 1 }, { right: 0.375, top: 0.5 }],
])('%s', (_, handle, by, moved) => {
  expect(dragFrame(middle, handle, by, least)).toEqual({ ...middle, ...moved });
});

test('the part that is cut out lies within the picture', () => {
  const odd = { width: 333, height: 7 };
  expect(areaOf(wholePicture, odd)).toEqual({ originX: 0, originY: 0, ...odd });
  expect(areaOf({ left: 0.5, top: 0.99, right: 1, bottom: 1 }, odd)).toEqual({
    originX: 167,
    originY: 7,
    width: 166,
    height: 1,
  });
});
