import type { SearchParams } from '@/product-search/searchParams';

import type { CatalogueRecord, createCatalogue } from '../catalogue/createCatalogue';
import type { createRoutineTemplates } from '../catalogue/routines/templateSteps';
import { createSearchIndexes } from '../search/searchIndexes';
import {
  collectionSearches,
  faceScanSearches,
  templateSearches,
  type PersonalSearch,
} from './personalSearches';

/** Fewer than these are no choice. */
export const fewestProducts = 3;

export interface Shelf {
  place: string;
  name: string;
  /** How many kinds of people look at it, and how many products the least lucky of them finds. */
  people: number;
  fewest: number;
  /** Who finds too little: "oily, concern_pores: 2". */
  disappointed: string[];
}

/** What everybody finds at the places where the app offers products, by the very searches that it sends. */
export function countShelves(catalogue: ReturnType<typeof createCatalogue>): Shelf[] {
  const products = createSearchIndexes()['product-filter'];
  products.put(catalogue['product-filters']!);
  const brands = brandLists(catalogue);
  const templates = catalogue['routine-templates'] as unknown as ReturnType<typeof createRoutineTemplates>;
  const places = {
    collection: collectionSearches(brands),
    'face scan': faceScanSearches(brands),
    'routine step': templateSearches(templates),
  };

  const count = ({ text, filter }: PersonalSearch) =>
    products.search({ text, filter: filter ?? undefined, sort: [], offset: 0, limit: 0 }).total;
  return Object.entries(places).flatMap(([place, searches]) => {
    const shelves = new Map<string, Shelf>();
    for (const search of searches) {
      const { shelf: name, skinType, concerns } = search;
      const shelf = shelves.get(name) ?? { place, name, people: 0, fewest: Infinity, disappointed: [] };
      const found = count(search);
      shelf.people += 1;
      shelf.fewest = Math.min(shelf.fewest, found);
      if (found < fewestProducts)
        shelf.disappointed.push(`${skinType}, ${concerns.join(' + ') || 'no concern'}: ${found}`);
      shelves.set(name, shelf);
    }
    return [...shelves.values()];
  });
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
