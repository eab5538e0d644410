import { consistencies } from '@/product-knowledge/consistencies';
import type { PersonalScore } from '@/product-knowledge/catalogueProduct';
import {
  type ComparedProduct,
  ingredientComparison,
} from '@/product-knowledge/ingredients/ingredientCompatibility';
import { checkDigit } from '@/product-knowledge/checkDigit';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';
import { all_sub_groups } from '@/product-knowledge/productCategories';
import { regionStoreMapper } from '@/product-knowledge/shopping/shops';
import { skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';
import { filterPresets } from '@/product-search/filters/filterPresets';
import { generateMeiliQuery } from '@/product-search/meiliQuery';
import type { SearchFilters } from '@/product-search/filters/searchFilters';
import { featureTexts } from '@/language/i18n';
import '@/product-knowledge/words';
import en from '@/ui-texts/en.json';
import es from '@/ui-texts/es.json';

import { createSearchIndexes } from '../search/searchIndexes';
import german from '../translations/de.json';
import { type CatalogueRecord, createCatalogue } from './createCatalogue';
import type { StepSearch } from './routines/templateSteps';

const catalogue = createCatalogue();
const records = (collection: string) => catalogue[collection]!;
const products = records('product-filters');
const search = createSearchIndexes()['product-filter'];
search.put(products);

const countOf = (filters: Partial<SearchFilters>, thresholds: object = {}) =>
  search.search({
    text: filters.searchTerm ?? '',
    filter: generateMeiliQuery({ getFilters: filters, ...thresholds }),
    sort: [],
    offset: 0,
    limit: 0,
  }).total;

test('there is something of every kind, from everywhere', () => {
  expect(products.length).toBeGreaterThan(1500);
  expect(records('ingredients').length).toBeGreaterThan(600);
  const kinds = new Map<unknown, number>();
  for (const { sub_group } of products) kinds.set(sub_group, (kinds.get(sub_group) ?? 0) + 1);
  expect(all_sub_groups.filter((kind) => (kinds.get(kind) ?? 0) < 3)).toEqual([]);
  const regions = new Set(products.flatMap((product) => product.regions as string[]));
  expect(Object.keys(regionStoreMapper).filter((region) => !regions.has(region))).toEqual([]);
  const names = products.map(({ brand, name }) => `${String(brand)} ${String(name)}`);
  expect(new Set(names).size).toBe(names.length);
});

test('the catalogue is the same each time it is made', () => {
  expect(JSON.stringify(createCatalogue())).toBe(JSON.stringify(catalogue));
});

test('what a lesson leads to can be read in all languages', () => {
  const quizzes = new Map(records('content-quizzes').map((quiz) => [quiz.id, quiz]));
  const named = records('program-session-items').flatMap(({ lesson_quiz }) => (lesson_quiz as number) ?? []);
  expect(named).not.toEqual([]);
  for (const id of named) expect(Object.keys(quizzes.get(id)?.translations as object)).toEqual(['es', 'de']);
});

test('the ingredient guide speaks all languages', () => {
  const texts = ['description', 'opinion', 'restrictions'] as const;
  const inEnglish = records('ingredients').flatMap(({ translations, ...ingredient }) =>
    Object.values(translations as Record<string, typeof ingredient>).flatMap((others) =>
      texts.flatMap((name) =>
        ingredient[name] && ingredient[name] === others[name] ? ingredient[name] : [],
      ),
    ),
  );
  expect(inEnglish).toEqual([]);

  const notes = records('product-details').flatMap((details) =>
    [details.surfactant_ingredients_information, details.uv_filter_ingredients_information]
      .flatMap((information) => Object.values((information ?? {}) as Record<string, Record<string, string>>))
      .flatMap(({ Pros = '', Cons = '' }) => [Pros, Cons].join(', ').split(', ')),
  );
  const tables = [featureTexts.es.words, german.words].map(
    (words) => Object(words)['product-knowledge'].notes,
  );
  const missing = new Set(
    notes.filter((note) => note && !tables.every((table) => Object.hasOwn(table, note))),
  );
  expect([...missing]).toEqual([]);
});

test('every word that the app looks up has a text in both languages', () => {
  const missing = new Set<string>();
  const check = (key: unknown, ...tables: object[]) => {
    if (!tables.every((table) => Object.hasOwn(table, key as string))) missing.add(String(key));
  };
  for (const { consistency } of products)
    if (!consistencies.includes(consistency as string)) missing.add(String(consistency));
  for (const { personal_score } of records('product-details')) {
    const maps = Object.values((personal_score ?? {}) as Record<string, Record<string, object>>);
    for (const { positive, negative } of maps.flatMap((map) => Object.values(map)) as Record<
      string,
      [string, number[], string][]
    >[]) {
      for (const [wording, , reason] of [positive, negative].flatMap((list) =>
        Array.isArray(list) ? list : [],
      )) {
        check(reason, en.scoreExplanations[wording as 'Sg'], es.scoreExplanations[wording as 'Sg']);
      }
    }
  }
  for (const ingredient of records('ingredients')) {
    for (const name of String(ingredient.function).split(', '))
      check(name.toUpperCase(), en.ingFunctions, es.ingFunctions);
    for (const key of ingredient.special_function as string[]) check(key, en.tooltipShort, es.tooltipShort);
    if (ingredient.ingredient_class) check(ingredient.ingredient_class, en.tooltipShort, es.tooltipShort);
  }
  for (const { am_comment, usage_frequency } of records('ingredient-data-evaluations')) {
    if (am_comment)
      check(am_comment, en.routineGoals.comments.am_comment, es.routineGoals.comments.am_comment);
    if (usage_frequency)
      check(usage_frequency, en.routineGoals.comments.frequency, es.routineGoals.comments.frequency);
  }
  for (const { product_filter } of records('routine-templates')) {
    for (const { title } of product_filter as { title: string }[])
      check(title, en.routineTemplate.labels, es.routineTemplate.labels);
  }
  expect([...missing]).toEqual([]);
});

test('no score gives the same reason twice', () => {
  const twice = new Set<string>();
  for (const { personal_score } of records('product-details')) {
    const { skinConcernsSplit: _, ...maps } = (personal_score ?? {}) as PersonalScore;
    for (const { positive = [], negative = [] } of Object.values(maps).flatMap((map) =>
      Object.values(map ?? {}),
    )) {
      for (const reasons of [positive, negative]) {
        const texts = (reasons ?? []).map(([, , reason]) => en.scoreExplanations.Sg[reason as 'Antioxidant']);
        texts.filter((text, at) => texts.indexOf(text) < at).forEach((text) => twice.add(text));
      }
    }
  }
  expect([...twice]).toEqual([]);
});

test('scores of faces’ products spread from bad to good', () => {
  const serums = products.filter(({ sub_group }) => sub_group === 'serum' || sub_group === 'day cream');
  for (const key of [...skinTypes, ...skin_concerns]) {
    // Medicines have no scores.
    const values = serums.flatMap((product) => (product[key] as number | undefined) ?? []);
    expect(values.every((value) => value >= 0 && value <= 1)).toBe(true);
    expect(Math.max(...values) - Math.min(...values)).toBeGreaterThan(0.2);
  }
});

test('each collection of the explore page finds products', () => {
  const empty = Object.entries(filterPresets).filter(([, { params }]) => countOf(params?.filters ?? {}) < 5);
  expect(empty.map(([key]) => key)).toEqual([]);
});

test.each<[one: string, other: string, negative: number]>([
  ['Retinal', 'Lactic Acid', 1],
  ['Hydroxypinacolone Retinoate', 'Retinol', 1],
  ['Retinol', 'Retinol', 1],
  ['Retinol', 'Dibenzoyl Peroxide', 1],
  ['Adapalene', 'Mandelic Acid', 1],
  ['Salicylic Acid', 'Salicylic Acid', 1],
  ['Salicylic Acid', 'Dibenzoyl Peroxide', 1],
  ['Kojic Acid', 'Glycolic Acid', 1],
  ['Retinyl Palmitate', 'Glycolic Acid', 0],
  ['Gluconolactone', 'Retinol', 0],
  ['Niacinamide', 'Niacinamide', 0],
])('%s and %s out of two bottles clash: %s', (one, other, negative) => {
  const first: ComparedProduct = { id: 1, ingredients_normalized: [one] };
  const second: ComparedProduct = { id: 2, ingredients_normalized: [other] };
  const table = records('ingredient-data-evaluations') as unknown as SpecialIngredient[];
  const found = ingredientComparison([first, second], table)(first, second);
  expect(found.filter(({ interaction }) => interaction === 'negative')).toHaveLength(negative);
});

test('nearly every step of a routine template has suggestions for the skin that it is for', () => {
  let steps = 0;
  let empty = 0;
  for (const template of records('routine-templates').filter(({ complexity }) => complexity === 'advanced')) {
    const concerns = template.concerns as string[];
    if (concerns.length > 1) continue;
    for (const { filter } of template.product_filter as { filter: Omit<StepSearch, 'step'> }[]) {
      const filters = {
        ...filter,
        targetConcerns: concerns,
        skinType: [template.skin_type],
      } as unknown as SearchFilters;
      steps += 1;
      if (countOf(filters, { threshold: 0.7, targetThreshold: 0.7 }) === 0) empty += 1;
    }
  }
  expect(empty / steps).toBeLessThan(0.08);
});

test('a routine template begins with one strong ingredient of two at most, and has none in what is used every day', () => {
  type Step = { title: string; optional: boolean; filter: SearchFilters; schedule: { freq: string } };
  const steps = records('routine-templates').map(({ product_filter }) => product_filter as Step[]);
  const isStrong = ({ title }: Step) => /^(BHA|Retinol|Glycolic)/.test(title);
  expect(steps.filter((all) => all.filter((one) => isStrong(one) && !one.optional).length > 1)).toEqual([]);
  expect(steps.filter((all) => all.filter(isStrong).length > 2)).toEqual([]);

  const strong = ['Salicylic Acid', 'Glycolic Acid', 'Lactic Acid', 'Retinol', 'Dibenzoyl Peroxide'];
  const daily = steps.flat().filter((step) => step.schedule.freq === 'daily' && !isStrong(step));
  for (const { title, filter } of new Map(daily.map((step) => [step.title, step])).values()) {
    expect([title, countOf({ ...filter, include_ingredients: strong })]).toEqual([title, 0]);
    if (title !== 'Sunscreen') expect(filter.sub_group).not.toContain('day cream spf');
  }
});

test('the step that pregnant women get in place of salicylic acid isn’t explained with it', () => {
  for (const { content } of records('extra-app-texts')) {
    const { 'BHA serum': salicylic, 'Serum with plant-based BHA': plantBased } = content as Record<
      string,
      string
    >;
    expect(plantBased).toBeTruthy();
    expect(plantBased).not.toContain(salicylic);
  }
});

test('barcodes are valid, each its own, and none of a real shop', () => {
  const codes = records('eans').map(({ ean }) => String(ean));
  expect(new Set(codes).size).toBe(codes.length);
  for (const code of codes) {
    expect(code).toMatch(/^020\d{11}$/);
    expect(Number(code.at(-1))).toBe(checkDigit(code.slice(1, -1)));
  }
  expect(checkDigit('400638133393')).toBe(1);
});

test('posts exist in all languages, and their slides have something to read', () => {
  const posts = records('app-contents').filter(({ new_version }) => !new_version);
  const byLocale = (locale: string) => posts.filter((post) => post.locale === locale);
  expect([byLocale('es').length, byLocale('de').length]).toEqual([
    byLocale('en').length,
    byLocale('en').length,
  ]);
  for (const post of posts) {
    const slides = String(post.richtext).split('==slide_start==\n');
    expect(slides.length).toBeGreaterThan(1);
    expect(slides.every((slide) => slide.length > 40)).toBe(true);
  }
  const wanted = [1, 18, 37, 70, 469, 264, 261, 262, 205, 2, 167, 169, 135];
  expect(wanted.filter((id) => !posts.some((post: CatalogueRecord) => post.id === id))).toEqual([]);
});
