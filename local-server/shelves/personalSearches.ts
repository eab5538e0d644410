import { adviceRules } from '@/compare-evaluate/adviceRules';
import { concernButtonFilters } from '@/face-scanner/concernButtonFilters';
import { productWordSearch } from '@/face-scanner/firstSteps';
import type { Care } from '@/product-knowledge/productWarning';
import { type ConcernKey, type SkinType, skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';
import { exclusionSearchWords } from '@/product-search/filters/exclusionSearchWords';
import { collectionGroups, collectionGroupsKelvra, collectionsWithCare } from '@/explore/collectionGroups';
import { filterPresets } from '@/product-search/filters/filterPresets';
import { generateMeiliQuery } from '@/product-search/meiliQuery';
import { classesToAvoid, isAdviceFor } from '@/product-search/searchCare';
import { emptySearchFilters } from '@/product-search/filters/searchFilters';
import type { SearchParams } from '@/product-search/searchParams';
import { startOfSearch } from '@/product-search/searchStart';
import {
  extra_concern_filter,
  templateCollections,
  yourTemplates,
  type TemplateCollection,
} from '@/routine-player/routineTemplate';
import { stepsWithCare } from '@/routine-player/stepsWithCare';
import { type SuggestionKind, suggestionSearches } from '@/routine-player/suggestionSearches';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import type { createRoutineTemplates } from '../catalogue/routines/templateSteps';

/** A search as the app sends it for somebody. */
export interface PersonalSearch {
  /** The collection, template step or product button behind it. */
  shelf: string;
  skinType: SkinType;
  concerns: readonly ConcernKey[];
  care: Care;
  text: string;
  filter: string[] | null;
  /** When the product would be used, in a routine. */
  schedule?: Partial<ProductSchedule>;
}

const exclusionWordsOf = (concern: ConcernKey | undefined) => [
  ...exclusionSearchWords.default,
  ...exclusionSearchWords.women,
  ...(concern === 'concern_mild_acne' || concern === 'concern_inflamed_acne'
    ? []
    : exclusionSearchWords.non_acne),
];

const withConcerns = (care: Care, skinConcerns: readonly ConcernKey[]) => ({ ...care, skinConcerns });

export type BrandLists = (limit: 'popular' | NonNullable<SearchParams['brandFilter']>) => readonly string[];

function searchOf(
  shelf: string,
  params: SearchParams,
  skinType: SkinType,
  concern: ConcernKey | undefined,
  care: Care,
  brands: BrandLists,
): PersonalSearch {
  const limit = params.addPopularBrands ? 'popular' : params.brandFilter;
  const concerns = concern ? [concern] : [];
  const audience = {
    ...withConcerns(care, concerns),
    skinType,
    countryCode: 'ES',
    exclusionWords: exclusionWordsOf(concern),
  };
  const { filters, targetThreshold } = startOfSearch(params, audience, limit && brands(limit));
  const getFilters = { ...emptySearchFilters, ...filters };
  return {
    shelf,
    skinType,
    concerns,
    care: audience,
    text: getFilters.searchTerm,
    filter: generateMeiliQuery({ getFilters, targetThreshold }),
  };
}

const anyConcern = [undefined, ...skin_concerns] as const;

/** The collections of the explore tab, for every skin type with any single concern or none. */
export const collectionSearches = (brands: BrandLists, care: Care): PersonalSearch[] =>
  anyConcern.flatMap((concern) =>
    [...collectionGroupsKelvra, ...collectionGroups]
      .flatMap(({ data }) => collectionsWithCare(data, withConcerns(care, concern ? [concern] : [])))
      .flatMap((key) =>
        skinTypes.map((skinType) =>
          searchOf(key, filterPresets[key].params ?? {}, skinType, concern, care, brands),
        ),
      ),
  );

/** The product buttons of a face scan: each belongs to a skin type or concern, which the person then has. */
export const faceScanSearches = (brands: BrandLists, care: Care): PersonalSearch[] =>
  Object.entries(concernButtonFilters).flatMap(([key, { filter_buttons }]) =>
    Object.keys(filter_buttons).flatMap((button) => {
      const isSkinType = (skinTypes as readonly string[]).includes(key);
      const search = productWordSearch(button, key);
      // As in the app, a skin type is dropped from the concerns that a search is about.
      const params = isSkinType
        ? { ...search, filters: { ...search?.filters, targetConcerns: [] } }
        : search!;
      return skinTypes
        .filter((skinType) => !isSkinType || skinType === key)
        .flatMap((skinType) =>
          (isSkinType ? anyConcern : [key as ConcernKey])
            .filter((concern) => isAdviceFor(button, withConcerns(care, concern ? [concern] : [])))
            .map((concern) => searchOf(`${key}: ${button}`, params, skinType, concern, care, brands)),
        );
    }),
  );

/** What the evaluation of a routine advises to add, and the search that a new routine begins with. */
export const adviceSearches = (brands: BrandLists, care: Care): PersonalSearch[] =>
  anyConcern.flatMap((concern) => {
    const avoided = classesToAvoid(withConcerns(care, concern ? [concern] : []));
    const advised = adviceRules.filter(
      ({ filter }) => !filter.ingredient_filter?.some((name) => avoided.has(name)),
    );
    const searches = [
      { shelf: 'any product', filters: {} },
      ...advised.map(({ advice, step, filter }) => ({ shelf: `${advice}, ${step}`, filters: filter })),
    ];
    return searches.flatMap(({ shelf, filters }) =>
      skinTypes.map((skinType) =>
        searchOf(shelf, { addPopularBrands: true, filters }, skinType, concern, care, brands),
      ),
    );
  });

type Template = ReturnType<typeof createRoutineTemplates>[number];

const isIn = ({ filters }: TemplateCollection, template: Template) =>
  Object.entries(filters).every(([field, value]) => template[field as keyof Template] === value);

/** Combinations of concerns that the quiz finds on a skin with more than one problem. */
const manyConcerns: readonly ConcernKey[][] = [
  [
    'concern_sensitive_skin',
    'concern_whiteheads',
    'concern_wrinkles',
    'concern_dullness',
    'concern_uneven_texture',
  ],
  ['concern_inflamed_acne', 'concern_hyperpigmentation', 'concern_uneven_texture'],
  ['concern_mild_acne', 'concern_acne_scars', 'concern_pores'],
  ['concern_wrinkles', 'concern_hyperpigmentation', 'concern_uneven_texture'],
];

/** Concerns that are common on young skin. */
const youngConcerns: readonly ConcernKey[][] = [
  [],
  ['concern_mild_acne'],
  ['concern_inflamed_acne'],
  ['concern_blackheads'],
  ['concern_whiteheads'],
  ['concern_pores'],
  ['concern_redness'],
  ['concern_sensitive_skin'],
  ['concern_mild_acne', 'concern_acne_scars', 'concern_pores'],
];

const allConcerns = [...anyConcern.map((concern) => (concern ? [concern] : [])), ...manyConcerns];

/** The steps of all routine templates that are for somebody. */
export function templateSearches(
  templates: readonly Template[],
  care: Care,
  kind: SuggestionKind = 'overall',
): PersonalSearch[] {
  const searches = new Map<string, PersonalSearch>();
  for (const skinType of skinTypes) {
    for (const concerns of care.isTeenager ? youngConcerns : allConcerns) {
      const person = { skinType, skinConcerns: concerns };
      const personalCare = withConcerns(care, concerns);
      const others = care.isTeenager ? [] : templateCollections(person);
      for (const collection of [yourTemplates(person), ...others]) {
        for (const template of templates.filter((one) => isIn(collection, one))) {
          // Templates for everybody search by their own concerns, not by those of the user.
          const targetConcerns =
            collection.key === 'user' ? extra_concern_filter(template, concerns) : template.concerns;
          for (const { title, filter, schedule } of stepsWithCare(template.product_filter, personalCare)) {
            const { [kind]: search } = suggestionSearches(filter, {
              ...person,
              care: personalCare,
              targetConcerns,
              exclusionWords: [...exclusionSearchWords.default, ...exclusionSearchWords.women],
            });
            searches.set([title, skinType, ...concerns, ...targetConcerns].join(), {
              shelf: title,
              skinType,
              concerns,
              care: personalCare,
              schedule,
              text: '',
              filter: generateMeiliQuery({
                getFilters: search.filters,
                threshold: 0.7,
                targetThreshold: search.targetThreshold,
              }),
            });
          }
        }
      }
    }
  }
  return [...searches.values()];
}
