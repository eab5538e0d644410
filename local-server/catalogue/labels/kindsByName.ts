/** What a name gives away although nobody knows the ingredient. */
const telling: readonly (readonly [name: RegExp, kinds: string])[] = [
  [/retin(?:ol|al|yl|oate|oic|oid|oin)|[fz]aroten[aeo]?\b/i, 'pregnant'],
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

const withoutAccents = (name: string) => name.normalize('NFD').replace(/\p{Mark}/gu, '');

export const kindsByName = (name: string): ReadonlySet<string> =>
  new Set(telling.flatMap(([words, kinds]) => (words.test(withoutAccents(name)) ? kinds.split(' ') : [])));

/** What nearly always shows in a name: one that doesn't tell of them is free of them. */
export const kindsThatShow: ReadonlySet<string> = new Set(
  'parabens silicone peg phthalates sls aluminium nano'.split(' '),
);

/** The endings that medicines of one kind share: cortisones, antibiotics, what numbs or kills a fungus. */
const medicine =
  /(?:metason|ticason|cortison|solon|nolon|cinonid|sonid|betasol|conazol|m[iy]cin|c[iy]clin|oxacin|[fz]aroten|tretinoin|cain|olimus)[aeo]?\b/i;

/** Whether a name that nobody knows is that of a medicine. */
export const isMedicineByName = (name: string): boolean => medicine.test(withoutAccents(name));
