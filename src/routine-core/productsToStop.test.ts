import { productsToStop } from './productsToStop';

test('names each product once that is not for a pregnant woman', () => {
  const retinol = { id: 1, brand: 'Mira', name: 'Retinol Serum', tag_pregnant: true };
  const cream = { id: 2, brand: 'Mira', name: 'Cream', tag_pregnant: false };
  const peel = { id: 3, name: 'Peel', tag_pregnant: true };
  expect(productsToStop([cream, retinol, null, retinol, peel])).toEqual(['Mira Retinol Serum', 'Peel']);
});
