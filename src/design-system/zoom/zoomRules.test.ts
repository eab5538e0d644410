import { keepInFrame, unzoomed, zoomAbout } from './zoomRules';

const frame = { width: 400, height: 800 };

test('what lies under the fingers stays there while it grows and shrinks', () => {
  const point = { x: 100, y: -200 };
  const grown = zoomAbout(unzoomed, 2, point);
  expect(grown).toEqual({ scale: 2, x: -100, y: 200 });
  expect(zoomAbout(grown, 1, point)).toEqual(unzoomed);
});

test('an enlarged picture covers its frame, a small one stands in its middle', () => {
  expect(keepInFrame({ scale: 2, x: 900, y: -900 }, frame)).toEqual({ scale: 2, x: 200, y: -400 });
  expect(keepInFrame({ scale: 0.5, x: 30, y: 30 }, frame)).toEqual({ scale: 0.5, x: 0, y: 0 });
});
