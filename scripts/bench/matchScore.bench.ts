import { translate } from '@/language/translate';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import {
  type SpecialIngredient,
  specialIngredientsDict,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { judgeProduct } from '@/product-knowledge/match/judgeProduct';
import { matchScore } from '@/product-knowledge/match/matchScore';
import { product_catalog_fields } from '@/product-knowledge/productFields';
import { skinGoals } from '@/product-knowledge/skin/skinGoals';
import { skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';
import english from '@/ui-texts/en.json';

import { measure } from './measure';

const person = {
  skinType: 'oily',
  skinConcerns: ['concern_mild_acne', 'concern_pores', 'concern_sensitive_skin', 'concern_wrinkles'],
  lifestyleChoices: ['tag_vegan', 'tag_parabens'],
  blacklisted: ['Ingredient 3'],
};

const products = Array.from({ length: 10_000 }, (_, id) => ({
  ...Object.fromEntries(product_catalog_fields.map((field) => [field, null])),
  ...Object.fromEntries(
    [...skinTypes, ...skin_concerns].map((field, place) => [field, ((id + place * 37) % 101) / 100]),
  ),
  sub_group: id % 2 ? 'day cream' : 'gel cleanser',
}));

const ingredients = Array.from({ length: 40 }, (_, place) => `Ingredient ${place * 7}`);
const specialIngredients: SpecialIngredient[] = Array.from({ length: 500 }, (_, place) => ({
  ingredient: `Ingredient ${place}`,
  am_number: place % 4,
  am_comment: 'Best in the evening',
  usage_frequency_per_week: 7,
  usage_frequency: 'Use daily',
  expectation_time: Object.fromEntries(Object.keys(skinGoals).map((goal) => [goal, place % 12])),
}));

// A scanned product takes the longest to judge, because all its explanations are made at once.
const reasons = Array.from(
  { length: 10 },
  (_, place) => ['Sg', [place], 'Antioxidant'] as ['Sg', number[], string],
);
const scan = {
  ...products[0],
  is_scan: true,
  ingredients_normalized: ingredients,
  personal_score: {
    skinConcernsIngredients: Object.fromEntries(
      skin_concerns.map((concern) => [concern, { positive: reasons, negative: reasons }]),
    ),
  },
};

const t = (key: string, values?: object) =>
  translate([{ language: 'en', texts: english }], key, { ...values }) as string;
const effectsOf = (names?: readonly string[] | null) =>
  ingredientEffects(specialIngredientsDict(names, specialIngredients));

export async function bench() {
  return [
    {
      what: 'match score of 10,000 products',
      milliseconds: await measure(() => products.forEach((product) => matchScore(product, person))),
      atMost: 100,
    },
    {
      what: 'all that is told of one scanned product',
      milliseconds: await measure(() => judgeProduct({ product: scan }, person, effectsOf, t)),
      atMost: 2,
    },
  ];
}
