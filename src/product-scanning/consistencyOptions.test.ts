import type { ConsistencyGuide } from '@/server-access/endpoints/products';

import { consistencyOptions } from './consistencyOptions';

const entry = (category: string, name: string, examples: string, main = true): ConsistencyGuide => ({
  id: 1,
  category,
  name,
  examples,
  main,
  image: { formats: { thumbnail: { url: `/${name}.svg` } } },
});

test('each consistency is explained in the language of the user and sent in that of the server', () => {
  const spanish = [
    entry('liquid', 'Loción', 'Loción corporal, leche', false),
    entry('liquid', 'Líquido', 'Tónico, sérum'),
    entry('gel', 'Gel', 'Gel limpiador, gel de ducha'),
    entry('clay', 'Arcilla', 'Mascarilla'),
  ];
  const options = consistencyOptions(spanish, [entry('liquid', 'Fluid', ''), entry('gel', 'Gel', '')]);
  expect(options).toHaveLength(9);
  expect(options.slice(2, 5)).toEqual([
    { consistency: 'liquid', value: 'fluid', examples: 'Loción corporal, Tónico', picture: '/Líquido.svg' },
    { consistency: 'gel', value: 'gel', examples: 'Gel limpiador, gel de ducha', picture: '/Gel.svg' },
    { consistency: 'cream', value: 'cream', examples: '', picture: undefined },
  ]);
});
