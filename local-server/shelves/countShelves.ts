import type { Care } from '@/product-knowledge/productWarning';
import type { SearchParams } from '@/product-search/searchParams';

import type { CatalogueRecord, createCatalogue } from '../catalogue/createCatalogue';
import type { createRoutineTemplates } from '../catalogue/routines/templateSteps';
import { createSearchIndexes } from '../search/searchIndexes';
import { adviceSearches, collectionSearches, faceScanSearches, templateSearches } from './personalSearches';
import { mistakes } from './wrongProducts';

/** How many products somebody must find at least to have a choice. */
export const fewestProducts = 3;

export interface Shelf {
  place: string;
  name: string;
  /** How many kinds of people see the shelf, and how many products those with the fewest find there. */
  people: number;
  fewest: number;
  /** The people who find too few products, such as "oily, concern_pores: 2". */
  disappointed: string[];
  /** Products that must not stand on the shelf, one example of each mistake. */
  wrong: string[];
}

const nobody: Care = { isPregnant: false, isTeenager: false, isBelow15: false };

/** Kinds of people who are offered fewer products than others, and must still find some. */
const people: Readonly<Record<string, Care>> = {
  '': nobody,
  pregnant: { ...nobody, isPregnant: true },
  'aged 17': { ...nobody, isTeenager: true },
  'aged 14': { ...nobody, isTeenager: true, isBelow15: true },
  'without niacinamide and panthenol': { ...nobody, blacklisted: ['Niacinamide', 'Panthenol'] },
  'without perfume': { ...nobody, lifestyleChoices: ['tag_fragrance'] },
  'without allergens': { ...nobody, lifestyleChoices: ['tag_allergen'] },
};

/** What everybody finds at the places where the app offers products, by the very searches that it sends. */
export function countShelves(catalogue: ReturnType<typeof createCatalogue>): Shelf[] {
  const { find, isAll, nameOf } = createFinder(catalogue['product-filters']!);
  const brands = brandLists(catalogue);
  const templates = catalogue['routine-templates'] as unknown as ReturnType<typeof createRoutineTemplates>;
  const shelves = new Map<string, Shelf>();

  for (const [who, care] of Object.entries(people)) {
    /** Whether a place must offer a choice. Advice names one ingredient, so few products may be enough. */
    const hasChoice = (place: string) => (care.blacklisted ? place === 'nearest' : place !== 'advice');
    const places = {
      collection: collectionSearches(brands, care),
      'face scan': faceScanSearches(brands, care),
      advice: adviceSearches(brands, care),
      'routine step': templateSearches(templates, care),
      // Suggestions for the routine steps that stay empty for people who avoid a common ingredient.
      nearest: care.blacklisted ? templateSearches(templates, care, 'nearest') : [],
    };
    for (const [place, searches] of Object.entries(places)) {
      for (const search of searches) {
        const key = `${place} ${search.shelf}`;
        const shelf = shelves.get(key) ?? {
          place,
          name: search.shelf,
          people: 0,
          fewest: Infinity,
          disappointed: [],
          wrong: [],
        };
        shelves.set(key, shelf);
        const products = find(search.text, search.filter ?? []);
        const found = products.length;
        const name = [who, search.skinType, search.concerns.join(' + ') || 'no concern']
          .filter(Boolean)
          .join(', ');
        shelf.people += 1;
        shelf.fewest = Math.min(shelf.fewest, found);
        if (found < fewestProducts && hasChoice(place)) shelf.disappointed.push(`${name}: ${found}`);
        for (const { what, concerns, filter } of mistakes) {
          if (concerns && !concerns(search)) continue;
          const product = products.find(isAll(filter(search)));
          if (product !== undefined) shelf.wrong.push(`${name}: ${nameOf(product)}, ${what}`);
        }
      }
    }
  }
  return [...shelves.values()];
}

/** A cache: thousands of searches consist of the same few hundred conditions. Products are numbered by their places. */
function createFinder(products: readonly CatalogueRecord[]) {
  const index = createSearchIndexes()['product-filter'];
  index.put(products);
  const places = new Map(products.map(({ id }, place) => [id, place]));
  const known = new Map<string, ReadonlySet<number>>();
  const matching = (text: string, condition?: string) => {
    const key = `${text}\n${condition}`;
    let found = known.get(key);
    if (!found) {
      const query = { text, filter: condition, sort: [], offset: 0, limit: products.length, fields: ['id'] };
      found = new Set(index.search(query).hits.map(({ id }) => places.get(id as number)!));
      known.set(key, found);
    }
    return found;
  };
  const isAll = (conditions: readonly string[]) => {
    const sets = conditions.map((condition) => matching('', condition));
    return (product: number) => sets.every((set) => set.has(product));
  };
  return {
    isAll,
    find(text: string, conditions: readonly string[]): number[] {
      const sets = [matching(text), ...conditions.map((condition) => matching('', condition))];
      const [fewest, ...others] = sets.toSorted((one, other) => one.size - other.size);
      return [...fewest!].filter((product) => others.every((set) => set.has(product)));
    },
    nameOf(product: number) {
      const { brand, name } = products[product]!;
      return `${String(brand)} ${String(name)}`;
    },
  };
}

function brandLists(catalogue: Readonly<Record<string, readonly CatalogueRecord[]>>) {
  const names = (records: readonly CatalogueRecord[]) => records.map(({ brand }) => String(brand));
  const from = (...countries: string[]) =>
    names(catalogue.brands!.filter(({ country_code }) => countries.includes(String(country_code))));
  const lists: Record<'popular' | NonNullable<SearchParams['brandFilter']>, string[]> = {
    popular: names(catalogue['featured-search-brands']!),
    korean: from('KR'),
    japanese: from('JP'),
    european: from('DE', 'FR', 'ES', 'IT', 'PL', 'AT', 'NL', 'BE', 'SE', 'DK', 'FI'),
  };
  return (limit: keyof typeof lists) => lists[limit];
}
