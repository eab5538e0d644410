import { parseFilter, readFilter } from './filterExpression';
import { SearchIndex } from './searchIndex';

const fields = ['name', 'price', 'tags', 'vegan', 'note', 'empty list', 'oily'];
const index = new SearchIndex({ searchable: ['name'], filterable: fields, sortable: [] });
index.put([
  {
    id: 1,
    name: 'Gel "Fresh"',
    price: 10,
    tags: ['AHA', 'BHA'],
    vegan: true,
    note: null,
    'empty list': [],
    oily: 0.6,
  },
  {
    id: 2,
    name: "Kiehl's \\ Oat",
    price: 25.5,
    tags: [],
    vegan: false,
    note: '',
    'empty list': ['x'],
    oily: 0.9,
  },
  { id: 3, name: 'plain', price: null, tags: ['Vitamin_C'], vegan: false },
]);
const idsWhere = (filter: unknown) =>
  index.search({ text: '', filter, sort: [], offset: 0, limit: 9 }).hits.map((hit) => hit.id);

test.each<[filter: unknown, ids: number[]]>([
  ['price = 10', [1]],
  ['price = "10.0"', [1]],
  ['price != 10', [2, 3]],
  ['price >= 10 AND price < 25.5', [1]],
  ['price 10 TO 25.5', [1, 2]],
  ['price > -1', [1, 2]],
  ['vegan=true', [1]],
  ['vegan = false AND name != PLAIN', [2]],
  ['tags = aha', [1]],
  ['tags = "ÀHA"', [1]],
  ['tags IN ["AHA","Vitamin_C"]', [1, 3]],
  ['tags NOT IN ["AHA", "Vitamin_C",]', [2]],
  ['tags IN []', []],
  ['tags NOT IN []', [1, 2, 3]],
  ['name = "Gel \\"Fresh\\""', [1]],
  [`name = 'Kiehl\\'s \\\\ Oat'`, [2]],
  ['"empty list" IS EMPTY', [1]],
  ['tags IS EMPTY OR note IS EMPTY', [2]],
  ['note IS NULL', [1]],
  ['note IS NOT NULL', [2, 3]],
  ['note EXISTS', [1, 2]],
  ['note NOT EXISTS', [3]],
  ['NOT note EXISTS AND NOT vegan = true', [3]],
  ['vegan = true OR price = 25.5 AND oily >= 0.95', [1]],
  ['(vegan = true OR price = 25.5) AND oily >= 0.7', [2]],
  [['vegan = false', ['price = 25.5', 'tags = BHA']], [2]],
  [[], [1, 2, 3]],
  [
    ['', []],
    [1, 2, 3],
  ],
  [null, [1, 2, 3]],
])('%j finds %j', (filter, ids) => {
  expect(idsWhere(filter)).toEqual(ids);
});

test.each([
  'price',
  'price >= cheap',
  'price = ',
  'name = a&b',
  'note = NULL',
  'price > 1e+21',
  'price = 10 price = 11',
  'tags IN ["AHA"',
  'tags IN "AHA"',
  'name = "Gel',
  '(price = 1',
  'AND price = 1',
  'note IS nothing',
  'secret = 1',
  '('.repeat(100_000),
  'NOT '.repeat(100_000),
  Array(300).fill('price != 1'),
  [[['price = 1']]],
  { price: 1 },
])('%.60j is refused with a reason', (filter) => {
  expect(() => idsWhere(filter)).toThrow(expect.objectContaining({ code: 'invalid_search_filter' }));
});

test('a long list of excluded names is read without harm', () => {
  const names = Array.from({ length: 20_000 }, (_, number) => `"name ${number}"`).join(', ');
  expect(parseFilter(`tags NOT IN [${names}]`)).toHaveProperty('not');
  expect(readFilter(`name = "${'a'.repeat(1_000_000)}"`)).toHaveProperty('attribute', 'name');
});
