/**
 * The product tags a user can choose as part of a way of living. A tag is true when the product holds
 * ingredients that conflict with the choice; `tag_cruelty_free` alone is true when the product meets it.
 */
export const relevantLifestyleFilters = [
  'tag_cruelty_free',
  'tag_pregnant',
  'tag_vegan',
  'tag_gluten',
  'tag_halal',
  'tag_comedogenic',
  'tag_environmental',
  'tag_microplastic',
  'tag_nano',
  'tag_parabens',
  'tag_endocrine_disrupting',
  'tag_sls',
  'tag_phthalates',
  'tag_silicone',
  'tag_aluminium',
  'tag_peg',
  'tag_petroleum_product',
  'tag_allergen',
  'tag_preservative',
  'tag_fragrance',
] as const;
export type LifestyleTag = (typeof relevantLifestyleFilters)[number];
