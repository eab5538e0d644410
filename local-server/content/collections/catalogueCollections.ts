import type { Collection } from './collection';

const productTags = `tag_allergen tag_aluminium tag_comedogenic tag_cruelty_free tag_endocrine_disrupting
  tag_environmental tag_eu_banned tag_fragrance tag_gluten tag_halal tag_microplastic tag_nano tag_parabens tag_peg
  tag_petroleum_product tag_phthalates tag_pregnant tag_silicone tag_preservative tag_sls tag_vegan`;

const skinConcerns = `concern_mild_acne concern_inflamed_acne concern_acne_scars concern_eczema concern_rosacea
  concern_dark_circles concern_dullness concern_fine_lines concern_hyperpigmentation concern_sensitized
  concern_loss_of_elasticity concern_pores concern_blackheads concern_whiteheads concern_puffiness concern_redness
  concern_sensitive_skin concern_uneven_texture concern_very_dry_skin concern_wrinkles`;

/** Products and everything the app knows about them. */
export const catalogueCollections = {
  'product-filters': {
    access: 'catalogue',
    text: `index name name_es name_de brand super_group sub_group consistency image_thumbnail_link image_list_link
      image_main_link image_hero_link`,
    number: `normal combination oily dry ${skinConcerns} base_score efficiency price_euro price_euro_affiliates spf
      number_of_reviews number_of_shares number_of_comparisons number_of_routines routines_products review_score`,
    boolean: `${productTags} tag_spf_15 tag_spf_30 tag_spf_50 tag_uv_filter verified from_user duplicate`,
    json: 'ingredients_normalized ingredient_filter name_tokens regions stores',
    parts: 'affiliates',
    one: { product_details: 'product-details', brand_details: 'brands' },
    back: { product_reviews: { from: 'product-reviews', by: 'product' } },
  },
  /** The ingredient analysis of a product. */
  'product-details': {
    access: 'catalogue',
    inner: true,
    text: 'index buy_now_link cover_img mini_description_en mini_description_es mini_description_de',
    number: 'lvl_allergen lvl_fragrance lvl_preservative',
    json: `ingredients ingredients_normalized ingredient_qualities surfactant_ingredients_information
      uv_filter_ingredients_information personal_score positive_ingredients questionable_ingredients
      negative_ingredients noteworthy_ingredients tag_allergen_ingredients tag_aluminium_ingredients
      tag_cheap_filler_ingredients tag_comedogenic_ingredients tag_endocrine_disrupting_ingredients
      tag_environmental_ingredients tag_eu_banned_ingredients tag_fragrance_ingredients tag_gluten_ingredients
      tag_halal_ingredients tag_microplastic_ingredients tag_nano_ingredients tag_parabens_ingredients
      tag_peg_ingredients tag_petroleum_product_ingredients tag_phthalates_ingredients tag_pregnant_ingredients
      tag_preservative_ingredients tag_sls_ingredients tag_uv_filter_ingredients tag_vegan_ingredients
      tag_silicone_ingredients`,
  },
  eans: {
    access: 'catalogue',
    inner: true,
    text: 'ean name brand image_list_link image_main_link main_group consistency',
    one: { product_details: 'product-filters' },
    index: 'ean product_details',
  },
  brands: {
    access: 'catalogue',
    text: 'brand logo_link country country_code producer cruelty_free url instagram',
    number: 'products',
    boolean: 'verified',
    json: 'cruelty_free_certificates',
  },
  'brand-profiles': {
    access: 'catalogue',
    text: 'brand name tagline cover_img',
    one: { db_brand: 'brands' },
    parts: 'sections mission story',
    translated: true,
    drafts: true,
  },
  'featured-search-brands': { access: 'catalogue', text: 'brand', number: 'weight' },
  ingredients: {
    access: 'catalogue',
    text: `name synonym ingredient_class function description opinion restrictions environmental_warning
      nquality_reason`,
    number: 'nquality quality',
    json: 'customization uv_info special_function halal vegan',
    translated: true,
    searched: 'name synonym',
    index: 'name',
  },
  'ingredient-data-evaluations': {
    access: 'catalogue',
    text: 'ingredient am_comment usage_frequency waiting_time',
    number: 'am_number usage_frequency_per_week waiting_time_minutes',
    json: 'expectation_time',
    parts: 'interactions',
  },
  'routine-evaluator-datas': {
    access: 'catalogue',
    inner: true,
    text: 'ingredient step key function cause',
    number: 'index detail_points bonus_group',
    boolean: 'gets_bonus',
    json: 'advice',
    index: 'ingredient',
  },
  'uv-filters-infos': {
    access: 'catalogue',
    text: 'name synonym physical_or_chemical comment pros cons',
    boolean: 'uva uvb uva_protection uvb_protection endocrine_disrupting environmental health pregnant',
    number: 'allergen',
    translated: true,
  },
  'consistency-guides': {
    access: 'catalogue',
    text: 'category name examples locale',
    boolean: 'main',
    parts: 'image',
  },
  'country-lists': { access: 'catalogue', text: 'iso name flagPng locale', searched: 'name' },
  'routine-templates': {
    access: 'catalogue',
    text: 'skin_type complexity',
    boolean: `dimension_sensitivity dimension_acne_proneness dimension_elasticity dimension_tone dimension_texture`,
    json: 'concerns product_filter',
  },
  'extra-app-datas': {
    access: 'catalogue',
    text: 'type',
    back: { language: { from: 'extra-app-texts', by: 'app_data' } },
    drafts: true,
  },
  /** One language of an `extra-app-datas` record. */
  'extra-app-texts': {
    access: 'catalogue',
    inner: true,
    text: 'language',
    json: 'content',
    one: { app_data: 'extra-app-datas' },
  },
} satisfies Record<string, Collection>;
