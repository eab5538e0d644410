import { productsToStop } from './productsToStop';

test('names each product once that a pregnant woman should stop or ask about', () => {
  const retinol = {
    id: 1,
    brand: 'Mira',
    name: 'Retinol Serum',
    tag_pregnant: true,
    ingredient_filter: ['Vitamin_A'],
  };
  const cream = { id: 2, brand: 'Mira', name: 'Cream', tag_pregnant: false };
  const shampoo = { id: 3, name: 'Shampoo', tag_pregnant: true, ingredient_filter: ['Tea-tree Oil'] };
  expect(productsToStop([cream, retinol, null, retinol, shampoo])).toEqual({
    stop: ['Mira Retinol Serum'],
    ask: ['Shampoo'],
  });
});
