/** Product tags that the name of an unknown ingredient reveals. */
const telling: readonly (readonly [name: RegExp, kinds: string])[] = [
  [/(?<!c)retin|[fz]aroten[aeo]?\b|salicylate/i, 'pregnant'],
  [/mercur|t?himerosal|thiomersal/i, 'pregnant allergen eu_banned'],
  [/(?:estradiol|estriol|estron|steron)[aeo]?\b/i, 'pregnant endocrine_disrupting eu_banned'],
  [
    /^lead |\bplumb|thallium|arsenic|trichloro?acet|tricloroacet|trichloressig|^phenol$|croton/i,
    'pregnant eu_banned',
  ],
  [/hydroquin|mequinol|monobenzon/i, 'pregnant eu_banned'],
  [
    /\b(?:citrus|lavandula|mentha|thymus|salvia|pinus|eucalyptus|melaleuca|cymbopogon|origanum|ocimum|juniperus|pelargonium|cinnamomum)\b.* oil$/i,
    'fragrance allergen',
  ],
  [/linal|geran|citronell|\bmusk\b|essential oil/i, 'fragrance allergen'],
  [/parfum|perfume|fragrance|fragancia/i, 'fragrance allergen'],
  [/paraben/i, 'parabens preservative'],
  [/siloxane|silicone|methicone/i, 'silicone'],
  [/\bpeg\b|\b[a-z]{4,}eth-\d/i, 'peg'],
  [/phthalate/i, 'phthalates'],
  [/lau(?:ryl|reth) (?:ether )?sulfate/i, 'sls'],
  [/^alumin/i, 'aluminium'],
  [/acrylate|polyethylene|nylon/i, 'microplastic'],
  [/\bnano\b/i, 'nano'],
  [/wheat|triticum|hordeum|secale/i, 'gluten'],
  [/milk|honey|beeswax|silk|snail|egg\b/i, 'vegan'],
  [/lanolin|collagen|keratin|tallow|placenta|gelatin/i, 'vegan halal'],
];

export const withoutAccents = (name: string) => name.normalize('NFD').replace(/\p{Mark}/gu, '');

export const kindsByName = (name: string): ReadonlySet<string> =>
  new Set(telling.flatMap(([words, kinds]) => (words.test(withoutAccents(name)) ? kinds.split(' ') : [])));

/**
 * Tags of ingredients that are nearly always recognised by their names: if no name does, the product is free of them.
 */
export const kindsThatShow: ReadonlySet<string> = new Set(
  'parabens silicone peg phthalates sls aluminium nano'.split(' '),
);

/**
 * Endings by which the names of medicines are recognised: cortisones, antibiotics, hormones, anaesthetics, bleaches,
 * painkillers, and those against fungi, viruses and mites; and peels that burn.
 */
const medicine =
  /(?:(?:meth?|bet|tic|flor)ason|cort(?:ison|olon|id|in)|drenolid|solon|nolon|cinonid|sonid|betasol|conazol|nidazol|fenac|profen|oxicam|meth?rin|[ck]lovir|binafin|calcitriol|potriol|podophyll\w*|imod|m[iy]cin|c[iy]clin|oxacin|[fz]aroten|tretinoin|cain|olimus|estradiol|estriol|steron|mequinol|monobenzon|hydrochinon|n[iy]statin)(?:[aeio]|um)?(?:\b|(?:di)?(?:acet|acepon|valer|propion|but[ey]|pival|hexan|phosph|nitrat|hydrochl)|cr[eè]me|salbe)|predn|mercur(?!ial)|trichloro?acet|tricloroacet|trichloressig|^phenol$|croton/i;

/** Whether an unknown ingredient has the name of a medicine. */
export const isMedicineByName = (name: string): boolean => medicine.test(withoutAccents(name));
