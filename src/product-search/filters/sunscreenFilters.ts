import type { UvFilterInfo } from '@/server-access/endpoints/products';

import { default_subsets } from './defaultSubsets';
import { extraUVTags } from './lifestyleChoices';
import { type SearchFilters, withAvoided } from './searchFilters';

type Judged =
  | 'name'
  | 'physical_or_chemical'
  | 'endocrine_disrupting'
  | 'environmental'
  | 'health'
  | 'pregnant'
  | 'uva'
  | 'uvb'
  | 'allergen';

export type UvFilterView = Pick<UvFilterInfo, Judged> & { synonyms?: string | null };

export const uvFilterView = ({ synonym, ...filter }: Omit<UvFilterInfo, 'id'>): UvFilterView => ({
  name: filter.name,
  synonyms: synonym,
  physical_or_chemical: filter.physical_or_chemical,
  endocrine_disrupting: filter.endocrine_disrupting,
  environmental: filter.environmental,
  health: filter.health,
  pregnant: filter.pregnant,
  uva: filter.uva,
  uvb: filter.uvb,
  allergen: filter.allergen,
});

const protections = ['uva', 'uvb'] as const;
const worries = ['endocrine_disrupting', 'environmental', 'health', 'pregnant'] as const;

/** What the properties row offers, in its order; each value is its own text key. */
export const sunscreenPropertyValues: readonly string[] = [
  'mineral',
  'chemical',
  ...protections,
  ...worries,
  ...extraUVTags,
];

const isTag = (property: string) => extraUVTags.includes(property);

/** The names of UV filters, and behind them the other names of those that have one. */
export const withSynonyms = (filters: readonly UvFilterView[]): string[] =>
  [...filters.map(({ name }) => name), ...filters.map(({ synonyms }) => synonyms)].filter(
    (name) => !!name,
  ) as string[];

function matchingIngredients(filters: readonly UvFilterView[], properties: readonly string[]): string[] {
  const types: readonly string[] = properties.filter(
    (property) => property === 'mineral' || property === 'chemical',
  );
  return withSynonyms(
    filters.filter(
      (filter) =>
        (types.length === 0 || types.includes(filter.physical_or_chemical ?? '')) &&
        worries.every((worry) => !properties.includes(worry) || !filter[worry]) &&
        protections.every((protection) => !properties.includes(protection) || filter[protection]),
    ),
  );
}

/** False for a choice that no UV filter meets; product tags ask nothing of the UV filters. */
export function canMatch(filters: readonly UvFilterView[], chosen: readonly string[]): boolean {
  const properties = chosen.filter((property) => !isTag(property));
  return properties.length === 0 || matchingIngredients(filters, properties).length > 0;
}

export type SunscreenFields = Pick<SearchFilters, 'include_ingredients' | 'exclude_ingredients' | 'extras'>;

/** What the chosen properties ask of a product: its ingredients and its tags. */
export function sunscreenChoice(
  filters: readonly UvFilterView[],
  chosen: readonly string[],
): SunscreenFields {
  const properties = chosen.filter((property) => !isTag(property));
  const [wantsMineral, wantsChemical] = [properties.includes('mineral'), properties.includes('chemical')];
  // Whoever chooses both types wants products of either, so neither rules the other out.
  const unwanted = wantsMineral === wantsChemical ? undefined : wantsMineral ? 'chemical' : 'mineral';
  // A sunscreen has several filters: a harmless one makes the others no better.
  const isUnwanted = (filter: UvFilterView) =>
    (unwanted !== undefined && filter.physical_or_chemical === unwanted) ||
    worries.some((worry) => properties.includes(worry) && filter[worry]);
  return {
    include_ingredients: properties.length > 0 ? matchingIngredients(filters, properties) : [],
    exclude_ingredients: withSynonyms(filters.filter(isUnwanted)),
    extras: chosen.filter(isTag),
  };
}

/**
 * The saved properties that the search still follows. Typing, presets and "Match My Profile" replace the filters
 * and not the saved choice, which would otherwise be shown as on.
 */
export function activeProperties(
  uvFilters: readonly UvFilterView[],
  saved: readonly string[],
  { extras, include_ingredients }: SearchFilters,
): string[] {
  const asked = sunscreenChoice(uvFilters, saved).include_ingredients;
  const isAsked = asked.length > 0 && asked.join() === include_ingredients.join();
  return saved.filter((property) => (isTag(property) ? extras.includes(property) : isAsked));
}

export const withoutSunTags = (extras: readonly string[]): string[] => extras.filter((tag) => !isTag(tag));

const subsetsWithSun = [...default_subsets, 'sun protection'];

/** Sunscreens aren't among the default categories. While nobody has chosen others, they come and go with the choice. */
function categoriesFor(sunscreens: boolean, { sub_group }: SearchFilters): readonly string[] {
  const isDefault = [default_subsets, subsetsWithSun].some((subsets) => subsets.join() === sub_group.join());
  if (!isDefault) return sub_group;
  return sunscreens ? subsetsWithSun : default_subsets;
}

type SunscreenSearch = SunscreenFields & Pick<SearchFilters, 'sub_group'>;

/** The search's fields after a choice of properties. */
export const withProperties = (
  filters: SearchFilters,
  choice: SunscreenFields,
  avoided: readonly string[],
): SunscreenSearch => ({
  include_ingredients: choice.include_ingredients,
  exclude_ingredients: withAvoided(choice.exclude_ingredients, filters, avoided),
  extras: [...withoutSunTags(filters.extras), ...choice.extras],
  sub_group: categoriesFor(choice.include_ingredients.length + choice.extras.length > 0, filters),
});

/**
 * The same after a choice of UV filters by name. It takes the place of the properties, so what these had ruled
 * out comes back: "mineral" would else go on hiding the chemical filter that was just chosen.
 */
export function withNamedFilters(
  filters: SearchFilters,
  include_ingredients: readonly string[],
  properties: SunscreenFields,
  avoided: readonly string[],
): SunscreenSearch {
  const { extras, exclude_ingredients, blacklisted } = filters;
  const ruledOut = properties.exclude_ingredients.filter((name) => !blacklisted || !avoided.includes(name));
  return {
    include_ingredients,
    exclude_ingredients: exclude_ingredients.filter((name) => !ruledOut.includes(name)),
    extras: withoutSunTags(extras),
    sub_group: categoriesFor(include_ingredients.length > 0, filters),
  };
}
