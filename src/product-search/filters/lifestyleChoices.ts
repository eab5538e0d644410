import type { LifestyleTag } from '@/product-knowledge/skin/lifestyleTags';

/** Lifestyle tags, grouped as in the pickers; groups and tags are text keys. */
export const lifestyleChoicesDict = {
  personal_choices: [
    'tag_vegan',
    'tag_cruelty_free',
    'tag_comedogenic',
    'tag_halal',
    'tag_pregnant',
    'tag_gluten',
  ],
  sensitive_skin: ['tag_allergen', 'tag_fragrance', 'tag_preservative'],
  clean_beauty: [
    'tag_parabens',
    'tag_endocrine_disrupting',
    'tag_sls',
    'tag_phthalates',
    'tag_aluminium',
    'tag_peg',
    'tag_petroleum_product',
    'tag_silicone',
  ],
  environmental_concerns: ['tag_environmental', 'tag_microplastic', 'tag_nano'],
} as const satisfies Record<string, readonly LifestyleTag[]>;

export const lifestyleChoicesDictReverse: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.entries(lifestyleChoicesDict).flatMap(([group, tags]) => tags.map((tag) => [tag, group])),
  ),
  tag_filler: 'sensitive_skin',
};

/** Tags that share the `extras` field with the lifestyle tags; only the sunscreen filters write them. */
export const extraUVTags: readonly string[] = ['tag_uv_filter', 'tag_spf_15', 'tag_spf_30', 'tag_spf_50'];
