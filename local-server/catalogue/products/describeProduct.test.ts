import {
  processIngredientData,
  specialIngredientsDict,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { halfOfDay, timesBorne } from '@/product-knowledge/routine-steps/halfOfDay';

import { specialIngredients } from '../ingredients/ingredientRecords';
import { createCareRanges } from './createCareRanges';
import { createProducts } from './createProducts';
import { heroTable } from './heroTable';

const entries = [...createProducts(1), ...createCareRanges(5001, new Map())];
const described = (kinds: RegExp) =>
  entries
    .filter(({ product }) => kinds.test(product.sub_group ?? ''))
    .map(({ details }) => details.mini_description_en!);

test('ingredients stand in the case and number that "with", "con" and "mit" ask for', () => {
  const isPlural = (spanish: string) => /[aeo]s$/.test(spanish.split(' ')[0]!);
  const wrong = [...heroTable.values()].filter(
    ({ en, es, de }) =>
      (isPlural(es) && !(en.endsWith('s') && /[ns]$/.test(de))) ||
      // Lower case is right for an adjective before the noun, as in "mit mildem Vitamin C".
      (/^[a-zäöü]/.test(de) && !/^\S+(em|en|er) /.test(de)),
  );
  expect(wrong).toEqual([]);
});

test('names are made of words and strengths, and what is in a product stands behind a single "with"', () => {
  const names = entries.map(({ product }) => product.name!);
  expect(names.filter((name) => !/^[\p{L}\p{N} &,%.+’-]+$/u.test(name))).toEqual([]);
  const firsts = entries.flatMap(({ details }) => [
    details.mini_description_en!.split('. ')[0]!,
    details.mini_description_es!.split('. ')[0]!,
    details.mini_description_de!.split('. ')[0]!,
  ]);
  expect(firsts.filter((text) => text.split(/ (?:with|con|mit) /).length !== 2)).toEqual([]);
});

test('what a text says of when and how often fits what the page of the product says', () => {
  const halves = { am: /for the morning/i, pm: /evenings only/i };
  const usageOf = (product: (typeof entries)[number]['product']) =>
    processIngredientData(specialIngredientsDict(product.ingredients_normalized, specialIngredients));
  const wrong = entries.filter(({ product, details }) => {
    const text = details.mini_description_en!;
    const usage = usageOf(product);
    const half = halfOfDay(product.sub_group, usage);
    const isForOther = (['am', 'pm'] as const).some((one) => halves[one].test(text) && half !== one);
    return (
      isForOther || (/times a week|twice a week/.test(text) && timesBorne(product.sub_group, usage) >= 7)
    );
  });
  expect(wrong.map(({ product }) => product.name)).toEqual([]);
});

test('a product is never told to be used as only others are', () => {
  const night = /evening|while you sleep/i;
  expect(described(/spf|sun protection/).filter((text) => night.test(text))).toEqual([]);
  const staysOn = /pat in|sunscreen on top|after three months|damp face|dark spots over/i;
  expect(described(/clean|wash|micellar|scrub|soap|shampoo/).filter((text) => staysOn.test(text))).toEqual(
    [],
  );
});
