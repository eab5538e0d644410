/** What many don't want, in English, Spanish and German, and the filter that leaves it out. */
const unwanted: readonly [names: RegExp, filter: string][] = [
  [/^(?:fragrances?|perfumes?|scents?|parfum|fragancias?|parfüm|duftstoffe?)$/, 'tag_fragrance=false'],
  [/^paraben[eos]*$/, 'tag_parabens=false'],
  [/^sili[ck]on[aes]*$/, 'tag_silicone=false'],
  [/^(?:sul(?:ph|f)at[eos]*|sls)$/, 'tag_sls=false'],
  [/^gluten$/, 'tag_gluten=false'],
  [/^al[ck]ohol$/, 'ingredients_normalized NOT IN ["Alcohol", "Alcohol Denat."]'],
];

/** "fragrance-free", "free of fragrance", "sin perfume", "ohne Parfum", "parfümfreie" */
const refusal =
  /(?<=^|\s)(?:(\p{L}+?)(?:[\s-]free(?! of| from)|-?frei(?:e[mnrs]?)?)|(?:without|free (?:of|from)|sin|ohne) (\p{L}+))(?=\s|$)/giu;

/**
 * A typed search without what it refuses, which goes into filters. As a word it would find the very products that hold
 * it, because the names of ingredients are searched as well. Anything else, such as nuts, stays a word: no single
 * ingredient stands for it, and a list of everything would pass for free of it.
 */
export function withoutUnwanted(term: string): { words: string; filter: string[] } {
  const filter: string[] = [];
  const words = term.replace(refusal, (typed: string, before?: string, after?: string) => {
    const name = (before ?? after ?? '').toLowerCase();
    const known = unwanted.find(([names]) => names.test(name));
    if (!known) return typed;
    filter.push(known[1]);
    return '';
  });
  return { words: filter.length > 0 ? words.replace(/\s+/g, ' ').trimStart() : term, filter };
}
