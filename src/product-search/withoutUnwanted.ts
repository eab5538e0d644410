import { ingredientClassKeys } from '@/product-knowledge/ingredients/ingredientClasses';
import { retinoids } from '@/product-knowledge/productWarning';

/** For ingredients without a tag. `tag_eu_banned` is false only if the whole label could be read. */
const holdsNone = (field: 'ingredients_normalized' | 'ingredient_filter', names: readonly string[]) =>
  `${field} NOT IN ${JSON.stringify(names)} AND tag_eu_banned=false`;

const alcohols = ['Alcohol', 'Alcohol Denat.', 'Sd Alcohol 40-b', 'Isopropyl Alcohol'];

/** Words for what many avoid, in English, Spanish and German, by the filter that excludes it. */
const unwanted = {
  'tag_fragrance=false': 'fragrances?|perfumes?|scents?|fragancias?|parf[uü]ms?|duft(?:stoff(?:en?)?)?',
  'tag_parabens=false': 'paraben[enos]*',
  'tag_silicone=false': 'sili[ck]on[aens]*',
  'tag_sls=false': 'sul(?:ph|f)at[enos]*|sls',
  'tag_gluten=false': 'gluten',
  'tag_aluminium=false': 'alumini?um|aluminio',
  'tag_phthalates=false': 'phthalat[ens]*|ftalatos?',
  'tag_peg=false': 'pegs?',
  'tag_petroleum_product=false': 'mineral oils?|aceites? minerale?s?|mineral[oö]le?n?',
  'tag_microplastic=false': 'mi[ck]ropl[aá]sti[ckos]*',
  'tag_preservative=false': 'preservatives?|conservantes?|konservierungs(?:mitteln?|stoffen?)',
  'tag_cruelty_free=true': 'cruelty|crueldad(?: animal)?|tierversuch[ens]*',
  [holdsNone('ingredients_normalized', alcohols)]: 'al[ck]ohol',
  [holdsNone('ingredients_normalized', ['Lanolin', 'Lanolin Alcohol'])]:
    'lanolin[aes]*|wool (?:fat|wax)|wollwachs|wollfett',
  [holdsNone('ingredient_filter', retinoids)]: 'retin(?:al|ol|oid)[ens]*',
  [holdsNone('ingredient_filter', ingredientClassKeys('Niacinamide'))]: 'niacinamid[aes]*',
  [holdsNone('ingredient_filter', ingredientClassKeys('BHA'))]:
    'salicylic acid|[aá]cido salic[ií]lico|salicyls[aä]ure',
};

/** Words that ask for a quality by themselves, in the same languages. */
const qualities = {
  'tag_vegan=false': 'vegan[aemnors]*',
  'tag_halal=false': 'halal',
  'tag_fragrance=false': 'unscented|unperfumed|unparf[uü]miert(?:e[mnrs]?)?',
  'tag_comedogenic=false': 'non[ -]comedogenic|no comedog[eé]nic[aos]+|nicht[ -]komedogen(?:e[mnrs]?)?',
  'tag_pregnant=false': 'pregnancy[ -]safe|schwangerschaftsgeeignet(?:e[mnrs]?)?',
};

const name = `(?:${Object.values(unwanted).join('|')})`;
/** One or more such words, as in "perfume, parabenos ni alcohol" or "parfüm- und silikon". */
const names = `${name}(?:(?:,|-? (?:and|or|&|y|o|ni|und|oder))+ ${name})*`;
/** A refusal, as in "fragrance-free", "free of fragrance", "sin perfume", "ohne Parfum" or "parfümfreie". */
const refusal =
  `${names}(?:[ -]free|-?frei(?:e[mnrs]?)?)|` +
  `(?:no|without|free (?:of|from)|sin|libre de|ohne|frei von) ${names}`;
/** A quality that isn't denied, as in "not vegan". */
const quality = `(?<!(?<!\\p{L})(?:non?|not|nicht) )(?:${Object.values(qualities).join('|')})`;
const wish = new RegExp(`(?<![\\p{L}-])(?:${refusal}|${quality})(?![\\p{L}-])`, 'giu');

/**
 * Turns refusals in a search term, such as "without perfume", and qualities, such as "vegan", into filters: as words
 * they would find products with perfume, or none. Others, such as "without nuts", stay words, because no single
 * ingredient stands for nuts.
 */
export function withoutUnwanted(term: string): { words: string; filter: string[] } {
  const wishes = term.match(wish)?.join(' ');
  if (!wishes) return { words: term, filter: [] };
  const meant = [...Object.entries(unwanted), ...Object.entries(qualities)].filter(([, words]) =>
    new RegExp(words, 'iu').test(wishes),
  );
  return {
    words: term
      .replace(wish, '')
      .replace(/\s+/g, ' ')
      .replace(/^(?:[ ,&]|(?:and|y|und) )+/i, ''),
    filter: [...new Set(meant.map(([filter]) => filter))],
  };
}
