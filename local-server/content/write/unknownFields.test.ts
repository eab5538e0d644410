import { getShape } from '../collections/shape';
import { createUnknownFields } from './unknownFields';

test('a field that would be dropped is named, once for each collection', () => {
  const lines: string[] = [];
  const tellUnknown = createUnknownFields((line) => lines.push(line));
  for (const collection of ['product-reviews', 'product-reviews', 'user-saved-products'])
    tellUnknown(getShape(collection), { id: 1, product: 1, recommend: 5, user: 7 });
  expect(lines).toEqual([
    expect.stringMatching(/^product-reviews.recommend is not kept/),
    expect.stringMatching(/^user-saved-products.product is not kept/),
    expect.stringMatching(/^user-saved-products.recommend is not kept/),
  ]);
  tellUnknown(
    getShape('product-reviews'),
    Object.fromEntries(Array.from({ length: 1000 }, (_, at) => [`x${at}`, 1])),
  );
  expect(lines).toHaveLength(100);
});
