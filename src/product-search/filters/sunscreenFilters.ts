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

/** The sunscreen properties in the order of the picker; each value is its own text key. */
export const sunscreenPropertyValues: readonly string[] = [
  'mineral',
  'chemical',
  ...protections,
  ...worries,
  ...extraUVTags,
];

const isTag = (property: string) => extraUVTags.includes(property);

/** The names of UV filters, followed by their synonyms. */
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

/** Whether any UV filter has all chosen properties. Product tags, such as SPF 50, don't matter for this. */
export function canMatch(filters: readonly UvFilterView[], chosen: readonly string[]): boolean {
  const properties = chosen.filter((property) => !isTag(property));
  return properties.length === 0 || matchingIngredients(filters, properties).length > 0;
}

export type SunscreenFields = Pick<SearchFilters, 'include_ingredients' | 'exclude_ingredients' | 'extras'>;

/** The search filters for the chosen sunscreen properties. */
export function sunscreenChoice(
  filters: readonly UvFilterView[],
  chosen: readonly string[],
): SunscreenFields {
  const properties = chosen.filter((property) => !isTag(property));
  const [wantsMineral, wantsChemical] = [properties.includes('mineral'), properties.includes('chemical')];
  // If both types are chosen, products with either are wanted, so neither type is excluded.
  const unwanted = wantsMineral === wantsChemical ? undefined : wantsMineral ? 'chemical' : 'mineral';
  // UV filters with an unwanted property are excluded by name: a sunscreen can have them beside harmless ones.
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
 * The saved sunscreen properties that are still part of the search. Typing, presets and "Match My Profile" replace the
 * search filters but not the saved choice, which would otherwise be shown as on.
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

/**
 * The default categories have no sunscreens: they are added while sunscreen properties are chosen, unless the user has
 * chosen categories.
 */
function categoriesFor(sunscreens: boolean, { sub_group }: SearchFilters): readonly string[] {
  const isDefault = [default_subsets, subsetsWithSun].some((subsets) => subsets.join() === sub_group.join());
  if (!isDefault) return sub_group;
  return sunscreens ? subsetsWithSun : default_subsets;
}

type SunscreenSearch = SunscreenFields & Pick<SearchFilters, 'sub_group'>;

/** The search filters after sunscreen properties were chosen. */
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
 * The search filters after UV filters were chosen by name. They replace the chosen properties and what these excluded:
 * "mineral" would otherwise go on hiding a chemical filter that was just chosen.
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
