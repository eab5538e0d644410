import { createCatalogue } from '../../local-server/catalogue/createCatalogue';
import { createPictureService } from '../../local-server/pictures/pictureService';
import type { ServerRequest } from '../../local-server/frame/service';
import { createSearchIndexes } from '../../local-server/search/searchIndexes';
import { measure } from './measure';

const productCount = 50_000;

/** The catalogue's own products, over and over, each copy under a name of its own. */
function createManyProducts() {
  const products = createCatalogue()['product-filters']!;
  return Array.from({ length: productCount }, (_, at) => {
    const product = products[at % products.length]!;
    const edition = Math.floor(at / products.length);
    return {
      ...product,
      id: at + 1,
      name: edition > 0 ? `${String(product.name)} Edition ${edition}` : product.name,
      affiliates: undefined,
    };
  });
}

/** What the app sends: a fresh search, a preset, gentle cleansers without 62 surfactants, words being typed. */
const faceCare =
  'sub_group IN ["gel cleanser", "serum", "day cream", "night cream", "moisturizing gel", "moisturizing lotion", "toner", "treatment", "sun protection"]';
const byMatch = [
  'oily:desc',
  'concern_mild_acne:desc',
  'concern_pores:desc',
  'efficiency:desc',
  'base_score:desc',
];
const manyNames = Array.from({ length: 62 }, (_, at) => `"Surfactant ${at}"`).join(', ');
const searches = [
  { filter: ['duplicate != true', 'oily >= 0.6', 'concern_mild_acne >= 0.3', faceCare], sort: byMatch },
  {
    filter: [
      'concern_dullness >= 0.8',
      'ingredient_filter IN ["Vitamin_C","PHA","AHA"]',
      'regions IN ["ES", "INT", "EU"]',
    ],
    sort: ['number_of_shares:desc', 'number_of_reviews:desc'],
  },
  {
    filter: [
      `ingredients_normalized NOT IN [${manyNames}, "Sodium Laureth Sulfate"]`,
      'tag_fragrance=false AND tag_sls=false',
    ],
    sort: ['price_euro_affiliates:asc'],
  },
  {
    filter: ['name_tokens NOT IN ["Travel", "Body", "Men"]', 'stores IN ["Notino_ES", "Druni_ES"]'],
    sort: byMatch,
  },
  ...['n', 'niac', 'niacinamide ser', 'salycilic gel', 'norrlyn cream', 'water'].map((text) => ({
    text,
    sort: byMatch,
  })),
];

export async function bench() {
  const search = createSearchIndexes();
  const products = search['product-filter'];
  const many = createManyProducts();
  const filling = await measure(() => products.put(many), 1);

  const times: number[] = [];
  for (let round = 0; round < 12; round += 1) {
    for (const { text = '', ...options } of searches as {
      text?: string;
      filter?: string[];
      sort: string[];
    }[]) {
      // A new ending each time, so that the search's cache of recent words isn't what is measured.
      const typed = text && round % 2 ? `${text}${'abcdef'[round >> 1]}` : text;
      times.push(await measure(() => products.search({ text: typed, offset: 0, limit: 15, ...options }), 1));
    }
  }
  times.sort((one, other) => one - other);

  const pictures = createPictureService(search);
  const request = (id: number) =>
    ({ method: 'GET', path: `/pictures/products/${id}/list.svg`, query: '', headers: {} }) as ServerRequest;
  let id = 0;
  return [
    {
      what: `a filtered and sorted search in ${productCount} products, 95th percentile`,
      milliseconds: times[Math.floor(times.length * 0.95)]!,
      atMost: 50,
    },
    { what: `putting ${productCount} products into the search index`, milliseconds: filling, atMost: 3000 },
    { what: 'making the whole catalogue', milliseconds: await measure(createCatalogue, 3), atMost: 1500 },
    {
      what: 'drawing a pack',
      milliseconds: await measure(() => pictures.handle(request((id += 97))), 25),
      atMost: 2,
    },
  ];
}
