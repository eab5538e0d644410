import { createCatalogue } from '../catalogue/createCatalogue';
import { countShelves } from './countShelves';

const shelves = countShelves(createCatalogue());
const told = (list: 'disappointed' | 'wrong') =>
  shelves.flatMap((shelf) => shelf[list].map((who) => `${shelf.name}: ${who}`));

test('whatever somebody’s skin is like, each place that offers products has a choice for it', () => {
  expect(shelves.length).toBeGreaterThan(90);
  expect(told('disappointed')).toEqual([]);
});

test('nobody is offered what would harm them', () => {
  expect(told('wrong')).toEqual([]);
});
