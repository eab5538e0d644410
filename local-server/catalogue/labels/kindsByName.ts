/** What a name gives away although nobody knows the ingredient. */
const telling: readonly (readonly [name: RegExp, kinds: string])[] = [
  [/retin(?:ol|al|yl|oate|oic|oid)|arotene\b/i, 'pregnant'],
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

export const kindsByName = (name: string): ReadonlySet<string> =>
  new Set(telling.flatMap(([words, kinds]) => (words.test(name) ? kinds.split(' ') : [])));

/** What nearly always shows in a name: one that doesn't tell of them is free of them. */
export const kindsThatShow: ReadonlySet<string> = new Set(
  'parabens silicone peg phthalates sls aluminium nano'.split(' '),
);
