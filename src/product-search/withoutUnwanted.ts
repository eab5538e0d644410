/** Alcohol has no tag, only names. `tag_eu_banned` is false only if the whole label could be read. */
const noAlcohol =
  'ingredients_normalized NOT IN ["Alcohol", "Alcohol Denat.", "Sd Alcohol 40-b", "Isopropyl Alcohol"]' +
  ' AND tag_eu_banned=false';

/** Words for ingredients that many avoid, in English, Spanish and German, by the filter that excludes them. */
const unwanted = {
  'tag_fragrance=false': 'fragrances?|perfumes?|scents?|fragancias?|parf[uü]ms?|duft(?:stoff(?:en?)?)?',
  'tag_parabens=false': 'paraben[enos]*',
  'tag_silicone=false': 'sili[ck]on[aens]*',
  'tag_sls=false': 'sul(?:ph|f)at[enos]*|sls',
  'tag_gluten=false': 'gluten',
  [noAlcohol]: 'al[ck]ohol',
};

const name = `(?:${Object.values(unwanted).join('|')})`;
/** One or more such words, as in "perfume, parabenos ni alcohol" or "parfüm- und silikon". */
const names = `${name}(?:(?:,|-? (?:and|or|&|y|o|ni|und|oder))+ ${name})*`;
/** A refusal, as in "fragrance-free", "free of fragrance", "sin perfume", "ohne Parfum" or "parfümfreie". */
const refusal = new RegExp(
  `(?<![\\p{L}-])(?:${names}(?:[ -]free|-?frei(?:e[mnrs]?)?)|` +
    `(?:no|without|free (?:of|from)|sin|libre de|ohne|frei von) ${names})(?![\\p{L}-])`,
  'giu',
);

/**
 * Turns refusals in a search term, such as "without perfume", into filters: as words they would find products with
 * perfume. Others, such as "without nuts", stay words, because no single ingredient stands for nuts.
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
