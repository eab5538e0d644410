/** Alcohol has no tag of its own. Another one is false only where the whole label could be read. */
const noAlcohol =
  'ingredients_normalized NOT IN ["Alcohol", "Alcohol Denat.", "Sd Alcohol 40-b", "Isopropyl Alcohol"]' +
  ' AND tag_eu_banned=false';

/** What many don't want, in English, Spanish and German, by the filter that leaves it out. */
const unwanted = {
  'tag_fragrance=false': 'fragrances?|perfumes?|scents?|fragancias?|parf[uü]ms?|duft(?:stoff(?:en?)?)?',
  'tag_parabens=false': 'paraben[enos]*',
  'tag_silicone=false': 'sili[ck]on[aens]*',
  'tag_sls=false': 'sul(?:ph|f)at[enos]*|sls',
  'tag_gluten=false': 'gluten',
  [noAlcohol]: 'al[ck]ohol',
};

const name = `(?:${Object.values(unwanted).join('|')})`;
/** "perfume, parabenos ni alcohol", "parfüm- und silikon" */
const names = `${name}(?:(?:,|-? (?:and|or|&|y|o|ni|und|oder))+ ${name})*`;
/** "fragrance-free", "free of fragrance", "sin perfume", "ohne Parfum", "parfümfreie" */
const refusal = new RegExp(
  `(?<![\\p{L}-])(?:${names}(?:[ -]free|-?frei(?:e[mnrs]?)?)|` +
    `(?:no|without|free (?:of|from)|sin|libre de|ohne|frei von) ${names})(?![\\p{L}-])`,
  'giu',
);

/**
 * A typed search without what it refuses, which goes into filters. As a word it would find the very products that hold
 * it, because the names of ingredients are searched as well. Anything else, such as nuts, stays a word: no single
 * ingredient stands for it, and a list of everything would pass for free of it.
 */
export function withoutUnwanted(term: string): { words: string; filter: string[] } {
  const refused = term.match(refusal)?.join(' ');
  if (!refused) return { words: term, filter: [] };
  return {
    words: term.replace(refusal, '').replace(/\s+/g, ' ').trimStart(),
    filter: Object.entries(unwanted)
      .filter(([, words]) => new RegExp(words, 'iu').test(refused))
      .map(([filter]) => filter),
  };
}
