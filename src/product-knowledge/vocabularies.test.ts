import { algorithmic_groups, algorithmicGroupOf, notFaceCare } from './match/algorithmicGroups';
import { concernsThresholds } from './match/concernsThresholds';
import { consistencies } from './consistencies';
import { countryEmojis, EU_COUNTRIES } from './shopping/countries';
import { emojiMapper } from './emojiMapper';
import { ingredient_classes, ingredient_classes_full, isBasicProduct } from './ingredients/ingredientClasses';
import { relevantLifestyleFilters } from './skin/lifestyleTags';
import { all_sub_groups, productCategories } from './productCategories';
import { product_catalog_fields, product_db_KEYS, productDetailsFields } from './productFields';
import { findRoutineStepAndDataIndex, subGroupToSubStepMap } from './routine-steps/routineStepOfProduct';
import { routineSteps } from './routine-steps/routineSteps';
import { regionStoreMapper, storeChoices, storeRegionMapper } from './shopping/shops';
import {
  skin_concerns,
  skin_dimensions_DB_unique,
  skin_dimensions_values,
  skinTypes,
} from './skin/skinModel';

it('holds every word of the vocabularies', () => {
  const sizes = {
    categories: productCategories.length,
    subGroups: all_sub_groups.length,
    shops: storeChoices.length,
    regions: Object.keys(regionStoreMapper).length,
    classes: Object.keys(ingredient_classes).length,
    classKeys: new Set(ingredient_classes_full).size,
    emojis: Object.keys(emojiMapper).length,
    flags: Object.keys(countryEmojis).length,
    euCountries: EU_COUNTRIES.length,
    requests: [product_catalog_fields.length, productDetailsFields.length, product_db_KEYS.length],
  };
  expect(sizes).toEqual({
    categories: 19,
    subGroups: 54,
    shops: 116,
    regions: 39,
    classes: 35,
    classKeys: 71,
    emojis: 333,
    flags: 52,
    euCountries: 27,
    requests: [68, 41, 39],
  });
});

it('knows thresholds for each concern of every group that is judged', () => {
  const groups = new Set(all_sub_groups.map(algorithmicGroupOf));
  for (const group of [...groups].filter((group) => !notFaceCare.includes(group)).concat('default')) {
    expect(Object.keys(concernsThresholds[group]?.skinConcerns ?? {})).toEqual(
      expect.arrayContaining([...skin_concerns]),
    );
  }
  expect(Object.values(skin_dimensions_DB_unique).flat().sort()).toEqual([...skin_concerns].sort());
});

it('judges a missing or unknown sub-group by default, and the empty one not at all', () => {
  expect([undefined, null, 'constructor', '', 'toner'].map(algorithmicGroupOf)).toEqual([
    'default',
    'default',
    'default',
    '',
    'serum',
  ]);
  expect(Object.keys(algorithmic_groups)).toHaveLength(55);
});

it('has a picture for every skin type, concern, outcome, lifestyle tag and consistency', () => {
  const words = [
    ...skinTypes,
    ...skin_concerns,
    ...relevantLifestyleFilters,
    ...Object.values(skin_dimensions_values).flat(),
    ...consistencies.flatMap((consistency) => [consistency, `${consistency}Texture`]),
  ];
  expect(words.filter((word) => !emojiMapper[word]?.emoji)).toEqual([]);
});

it('shares pictures between words, but for what a dimension already took', () => {
  expect(emojiMapper['somewhat elastic']?.emoji).toBe('🤸');
  expect(emojiMapper.elasticity['somewhat elastic']?.emoji).toBe('🤸🏻');
  expect(emojiMapper.sensitivity.emoji).toBeUndefined();
  expect(emojiMapper['light creamTexture']?.emoji).toBe('🍦');
  expect(emojiMapper.concern_acne).toBe(emojiMapper.dimension_acne_proneness);
  expect(emojiMapper.unheard_of).toBeUndefined();
});

it('finds the shops of a region and the regions of a shop', () => {
  expect(regionStoreMapper.HU).toEqual(['Douglas']);
  expect(regionStoreMapper.JP).toEqual(['iherb']);
  expect(storeRegionMapper.Sephora).toEqual(['US', 'PL', 'ES', 'IT']);
  expect(storeRegionMapper['Perfumes club']).not.toEqual(storeRegionMapper['Perfumes Club']);
  expect(countryEmojis.US).toBe('🇺🇸');
});

it.each([
  [{ ingredient_filter: ['Vitamin_B3', 'Ceramide'] }, false],
  [{ ingredient_filter: ['Ceramide', 'Peptide'], ingredients_normalized: ['Water'] }, true],
  [{ ingredient_filter: [], ingredients_normalized: ['Urea'] }, false],
  [{ ingredient_filter: null }, true],
])('tells basic products from those with strong actives: %j', (product, isBasic) => {
  expect(isBasicProduct(product)).toBe(isBasic);
});

it('places products in the routine', () => {
  expect(findRoutineStepAndDataIndex('gel cleanser')).toEqual({
    routineStepIndex: 0,
    dataIndex: 1,
    step: 'cleansing',
    sub_step: 'cleanser',
    duration: 60_000,
    wait_time: 0,
  });
  for (const nowhere of ['treatment mask', 'shampoo', '']) {
    expect(findRoutineStepAndDataIndex(nowhere)).toMatchObject({
      routineStepIndex: -1,
      dataIndex: -1,
      step: null,
    });
  }
  const subSteps = routineSteps.flatMap(({ data }) => data.map(({ step }) => step));
  const unplaced = Object.values(subGroupToSubStepMap).filter((subStep) => !subSteps.includes(subStep));
  expect(unplaced).toEqual(['treatment_mask']);
});
