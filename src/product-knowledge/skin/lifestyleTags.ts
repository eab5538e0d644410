/** The product tags a user can choose as part of a way of living. */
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

/** Whether a product with the tag meets the user's choice; products with any other tag break it. */
export const isPraise = (tag: string): boolean => tag === 'tag_cruelty_free';
