import { createCatalogue } from '../catalogue/createCatalogue';
import { countShelves } from './countShelves';

test('whatever somebody’s skin is like, each place that offers products has a choice for it', () => {
  const shelves = countShelves(createCatalogue());
  expect(shelves.length).toBeGreaterThan(90);
  expect(shelves.flatMap(({ name, disappointed }) => disappointed.map((who) => `${name}: ${who}`))).toEqual(
    [],
  );
});
