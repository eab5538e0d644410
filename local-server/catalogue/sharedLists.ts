import { skinTypes } from '@/product-knowledge/skin/skinModel';

import type { CatalogueRecord } from './createCatalogue';
import { type CatalogueEntry, newestDay } from './products/completeProduct';
import { seededRandom } from './seededRandom';

const lists: readonly [name: string, sub_group: string, country: string][] = [
  ['Three sunscreens I can stand', 'sun protection', 'ES'],
  ['Vitamin C showdown', 'serum', 'DE'],
  ['Gentle cleansers under 15 €', 'gel cleanser', 'FR'],
  ['Night creams, honest comparison', 'night cream', 'GB'],
  ['¿Qué contorno de ojos?', 'eye cream', 'MX'],
  ['Hand creams for nurses', 'hand cream', 'US'],
  ['Clay masks', 'clay and mud mask', 'PL'],
  ['Toner or no toner', 'toner', 'IT'],
];

/** Comparisons that other people have shared. */
export function createSharedLists(entries: readonly CatalogueEntry[]): CatalogueRecord[] {
  return lists.map(([listName, sub_group, country], at) => {
    const random = seededRandom(`shared list ${listName}`);
    const slug = `${listName
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '')}-${at + 1}`;
    const candidates = entries.filter(({ product, fame }) => product.sub_group === sub_group && fame > 0.05);
    return {
      id: at + 1,
      listName,
      slug,
      dynamicLink: `/ExploreStack/Compare?slug=${slug}`,
      owner: 'somebody-else',
      skinType: random.pick(skinTypes),
      language: country === 'ES' || country === 'MX' ? 'es' : country === 'DE' ? 'de' : 'en',
      country,
      deleted: false,
      products: random.some(candidates, 3).map(({ product }) => product.id),
      product_scans: [],
      createdAt: new Date(newestDay - at * 9 * 86_400_000).toISOString(),
    };
  });
}
