import {
  areaOf,
  dragFrame,
  frameAfterKey,
  largestFrame,
  shapeWithin,
  wholePicture,
  type CropFrame,
  type CropHandle,
} from './cropFrame';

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

test('a frame with a form keeps it, lies within the picture and stays large enough to be caught', () => {
  const shape = shapeWithin({ width: 1280, height: 960 }, { width: 768, height: 1306 });
  const whole = largestFrame(shape);
  const formOf = ({ left, top, right, bottom }: CropFrame) => (right - left) / (bottom - top);
  expect([whole.top, whole.bottom]).toEqual([0, 1]);
  const small = dragFrame(whole, ['left', 'bottom'], { x: 1, y: -1 }, least, shape);
  const large = dragFrame(small, ['right', 'top'], { x: 1, y: -1 }, least, shape);
  for (const frame of [whole, small, large]) expect(formOf(frame)).toBeCloseTo(shape);
  expect(small.right - small.left).toBeGreaterThanOrEqual(least.x);
  expect(small.bottom - small.top).toBeGreaterThanOrEqual(least.y);
  expect(Math.min(large.left, large.top, 1 - large.right, 1 - large.bottom)).toBeGreaterThanOrEqual(0);
});

test('arrow keys move a frame, and pull it with the shift key, in its shape if it has one', () => {
  const press = (key: string, shiftKey: boolean, shape?: number) =>
    frameAfterKey(middle, { key, shiftKey }, least, shape);
  expect(press('ArrowLeft', false)).toEqual({ ...middle, left: 0.23, right: 0.73 });
  expect(press('ArrowDown', true)).toEqual({ ...middle, bottom: 0.77 });
  for (const key of ['ArrowRight', 'ArrowDown']) {
    expect(press(key, true, 1)).toEqual({ ...middle, right: 0.77, bottom: 0.77 });
  }
  expect(press('ArrowUp', true, 1)).toEqual({ ...middle, right: 0.73, bottom: 0.73 });
  expect(press('Tab', false)).toBeUndefined();
});
