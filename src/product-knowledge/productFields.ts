import { skin_concerns } from './skin/skinModel';

/** The fields that requests to the content server ask for. Their order and repetitions are sent unchanged. */

export const product_catalog_fields_tags = [
  'tag_allergen',
  'tag_aluminium',
  'tag_comedogenic',
  'tag_cruelty_free',
  'tag_endocrine_disrupting',
  'tag_environmental',
  'tag_eu_banned',
  'tag_fragrance',
  'tag_gluten',
  'tag_halal',
  'tag_microplastic',
  'tag_nano',
  'tag_parabens',
  'tag_peg',
  'tag_petroleum_product',
  'tag_phthalates',
  'tag_pregnant',
  'tag_silicone',
  'tag_preservative',
  'tag_sls',
  'tag_vegan',
] as const;

export const product_catalog_fields = [
  'id',
  'base_score',
  'brand',
  'combination',
  ...skin_concerns,
  'consistency',
  'efficiency',
  'name',
  'normal',
  'oily',
  'dry',
  'image_hero_link',
  'image_list_link',
  'image_main_link',
  'image_thumbnail_link',
  'index',
  'super_group',
  'sub_group',
  'ingredient_filter',
  'verified',
  'ingredient_filter',
  'ingredients_normalized',
  'price_euro',
  'spf',
  ...product_catalog_fields_tags,
  'tag_spf_15',
  'tag_spf_30',
  'tag_spf_50',
  'tag_uv_filter',
] as const;

/** The fields of products without their tags; requests append `product_catalog_fields_tags`. */
export const productDetailsFields = [
  'name',
  'index',
  'brand',
  'normal',
  'combination',
  'dry',
  'oily',
  'image_thumbnail_link',
  'image_main_link',
  'super_group',
  'sub_group',
  'price_euro',
  'base_score',
  'efficiency',
  'consistency',
  'super_group',
  'sub_group',
  ...skin_concerns,
  'ingredients_normalized',
  'ingredient_filter',
  'verified',
  'from_user',
] as const;

/** The fields that list which ingredients a product has a tag for. */
export const tagIngredientLists = [
  'tag_allergen_ingredients',
  'tag_aluminium_ingredients',
  'tag_cheap_filler_ingredients',
  'tag_comedogenic_ingredients',
  'tag_endocrine_disrupting_ingredients',
  'tag_environmental_ingredients',
  'tag_eu_banned_ingredients',
  'tag_fragrance_ingredients',
  'tag_gluten_ingredients',
  'tag_halal_ingredients',
  'tag_microplastic_ingredients',
  'tag_nano_ingredients',
  'tag_parabens_ingredients',
  'tag_peg_ingredients',
  'tag_petroleum_product_ingredients',
  'tag_phthalates_ingredients',
  'tag_pregnant_ingredients',
  'tag_preservative_ingredients',
  'tag_sls_ingredients',
  'tag_uv_filter_ingredients',
  'tag_vegan_ingredients',
  'tag_silicone_ingredients',
] as const;

export const product_db_KEYS = [
  'id',
  'index',
  'ingredients',
  'ingredients_normalized',
  'lvl_allergen',
  'lvl_fragrance',
  'lvl_preservative',
  'surfactant_ingredients_information',
  'personal_score',
  'ingredient_qualities',
  'positive_ingredients',
  'questionable_ingredients',
  'negative_ingredients',
  'noteworthy_ingredients',
  ...tagIngredientLists,
  'uv_filter_ingredients_information',
  'buy_now_link',
  'cover_img',
] as const;

export const all_mini_descriptions = [
  'mini_description_en',
  'mini_description_es',
  'mini_description_de',
] as const;

export const descriptions_KEYS = {
  en: ['mini_description_en'],
  es: ['mini_description_es'],
  de: ['mini_description_de'],
} as const;

/** The fields of a known product that stand in for its details until these are loaded. */
export const pickFieldsForMock = [
  'id',
  'name',
  'index',
  'brand',
  'normal',
  'combination',
  'dry',
  'oily',
  'image_thumbnail_link',
  'image_main_link',
  'super_group',
  'sub_group',
  'efficiency',
  'price_euro',
  'base_score',
] as const;

/** The fields from which scores are explained; callers add the `_ingredients` list of each lifestyle choice. */
export const relevantFieldsForScoreExplanation = [
  'personal_score',
  'ingredients_normalized',
  'positive_ingredients',
  'negative_ingredients',
  'questionable_ingredients',
  'tag_preservative_ingredients',
  'tag_fragrance_ingredients',
  'tag_allergen_ingredients',
] as const;

const descriptionTopics = [
  'combination_skin',
  'dry_skin',
  'ingredients_allergen',
  'ingredients_negative',
  'ingredients_positive',
  'level',
  'normal_skin',
  'oily_skin',
  'quality',
  'skin_concerns_negative',
  'skin_concerns_positive',
  'skin_conditions',
];

/** The fields of a scan that serve as its product details, because the server has no others. */
export const fieldsForProductDetails: readonly string[] = [
  'ingredients',
  'lvl_allergen',
  'lvl_fragrance',
  'lvl_preservative',
  'surfactant_ingredients_information',
  ...all_mini_descriptions,
  ...['de', 'en', 'es'].flatMap((language) =>
    descriptionTopics.map((topic) => `description_${language}_${topic}`),
  ),
  'personal_score',
  'ingredient_qualities',
  'positive_ingredients',
  'questionable_ingredients',
  'negative_ingredients',
  'noteworthy_ingredients',
  ...tagIngredientLists.filter((list) => list !== 'tag_silicone_ingredients'),
];
