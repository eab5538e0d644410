import { createBarcodeWatch } from './barcodeWatch';

/** Reports as [milliseconds, code, whether it is news]. */
test.each<[string, [number, string, boolean][]]>([
  [
    'a code held in view counts once',
    [
      [0, 'a', true],
      [300, 'a', false],
      [1700, 'a', false],
      [3100, 'a', false],
    ],
  ],
  [
    'it counts again after it was out of view',
    [
      [0, 'a', true],
      [1400, 'a', false],
      [3000, 'a', true],
    ],
  ],
  [
    'of two packs in view the first one stays',
    [
      [0, 'a', true],
      [1, 'b', false],
      [300, 'a', false],
      [301, 'b', false],
    ],
  ],
  [
    'the next pack takes over',
    [
      [0, 'a', true],
      [800, 'b', true],
      [900, 'a', false],
    ],
  ],
])('%s', (_, reports) => {
  const watch = createBarcodeWatch();
  const start = Date.UTC(2027, 0);
  for (const [after, code, isNews] of reports) expect(watch.isNews(code, start + after)).toBe(isNews);
});

test('what still lies there when the camera comes back is no news', () => {
  const watch = createBarcodeWatch();
  expect(watch.isNews('a', 10_000)).toBe(true);
  watch.resume(60_000);
  expect(watch.isNews('a', 60_500)).toBe(false);
  expect(watch.isNews('b', 61_500)).toBe(true);
});
