import type { UvFilterInfo } from '@/server-access/endpoints/products';

import { filtersToAvoid, type SunAnswer } from './sunFilters';

const filters = [
  { name: 'Zinc Oxide', physical_or_chemical: 'mineral', uva: true, uvb: true, pregnant: false, allergen: 0 },
  {
    name: 'Octisalate',
    physical_or_chemical: 'chemical',
    uva: false,
    uvb: true,
    pregnant: false,
    allergen: 1,
  },
  { name: 'Oxybenzone', physical_or_chemical: 'chemical', uva: true, uvb: true, pregnant: true, allergen: 2 },
] as UvFilterInfo[];

test.each<[SunAnswer[], string[]]>([
  [['pregnant'], ['Oxybenzone']],
  [['allergen'], ['Octisalate', 'Oxybenzone']],
  [['physical'], ['Octisalate', 'Oxybenzone']],
  [['uva', 'uvb'], []],
  [['uva', 'pregnant'], ['Oxybenzone']],
])('who asks for %j avoids %j', (selected, names) =>
  expect(filtersToAvoid(filters, selected).map(({ name }) => name)).toEqual(names),
);
