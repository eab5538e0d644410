import { allStrongClasses } from '@/product-knowledge/ingredients/strongClasses';

import { type Ingredient, ingredientTable, listed } from '../catalogue/ingredients/ingredientTable';
import { heroTable } from '../catalogue/products/heroTable';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { asWords } from './reply';
import { remembering } from './understanding/remembering';

/** Everyday names of ingredients in all languages; a family's name stands for its best known member. */
const everydayNames: Readonly<Record<string, string>> = {
  Alcohol: 'alkohol',
  'Ascorbic Acid': 'vit c, vitamin c, vitamina c',
  'Centella Asiatica': 'cica',
  'Ceramide Np': 'ceramide, ceramides, ceramida, ceramidas',
  'Cocos Nucifera Oil': 'kokosöl',
  'Dibenzoyl Peroxide': 'benzoyl, bpo',
  Dimethicone: 'silicone, silicones, silikon, silikone, silicona, siliconas',
  Fragrance: 'scent, duftstoffe, duft, fragancia',
  Gluconolactone: 'pha',
  'Glycolic Acid': 'aha',
  'Hyaluronic Acid':
    'hyaluron, hyaluronsäure, ácido hialurónico, hialurónico, hylauronic acid, hyloronic acid',
  Lanolin: 'lanolina',
  Methylparaben: 'parabens, parabene, parabenos',
  Niacinamide: 'niacinimide, niacinamid, niacinimid',
  'Palmitoyl Tripeptide-1': 'peptide, peptides',
  Panthenol: 'vitamin b5',
  'Paraffinum Liquidum': 'mineral oil, mineralöl, aceite mineral',
  Petrolatum: 'vaseline, vaselina, petroleum jelly',
  Retinol: 'vitamin a, retinoid, retinoids, retinoide, retinoides',
  'Salicylic Acid': 'bha',
  'Sodium Lauryl Sulfate': 'sulfates, sulphates, sulfate, sulfatos',
  'Soluble Collagen': 'collagen',
  'Snail Secretion Filtrate': 'snail mucin, snail slime, baba de caracol, schneckenschleim',
  Urea: 'harnstoff',
  'Zinc Gluconate': 'zinc, zink',
};

type Names = readonly (readonly [name: string, ingredient: Ingredient])[];

/** When two ingredients share a name, the one that people usually mean comes first. */
const wholeNames: Names = [
  ...Object.entries(everydayNames).flatMap(([name, known]) =>
    listed(known).map((word) => [asWords(word), ingredientTable.get(name)!] as const),
  ),
  ...[...ingredientTable.values()].flatMap((ingredient) =>
    [ingredient.name, ...ingredient.synonyms].map((name) => [asWords(name), ingredient] as const),
  ),
  ...[...heroTable.values()].flatMap(({ es, de, ingredients }) =>
    [es, de].map((name) => [asWords(name), ingredientTable.get(ingredients[0]!)!] as const),
  ),
];

/** Finds both acids in "glycolic and lactic acid". */
const withoutAcid: Names = wholeNames.flatMap(([name, ingredient]) => {
  const [, kind] = /^ (\S+) acid $/.exec(name) ?? /^ acido (\S+) $/.exec(name) ?? [];
  return kind && ingredient.facts.active && ingredient.classes.length > 0
    ? [[` ${kind} `, ingredient] as const]
    : [];
});

const longestFirst = [...wholeNames, ...withoutAcid].toSorted(([one], [other]) => other.length - one.length);

/** The ingredients that a text names. Longer names are looked for first: "salicylic acid" isn't also an "acid". */
export const ingredientsIn = remembering((text: string): readonly Ingredient[] => {
  const found = new Set<Ingredient>();
  let rest = text;
  for (const [name, ingredient] of longestFirst) {
    if (!rest.includes(name)) continue;
    found.add(ingredient);
    rest = rest.replaceAll(name, ' · ');
  }
  return [...found].toSorted((one, other) => Number(!!other.facts.active) - Number(!!one.facts.active));
});

/** Whether a text names an ingredient that irritable or young skin doesn't bear. */
export const namesStrong = (text: string): boolean =>
  ingredientsIn(text).some(({ classes }) => classes.some((key) => allStrongClasses.includes(key)));

/** An ingredient with its relatives: who avoids alcohol avoids denatured alcohol too, and with retinol also retinal. */
export const alike = ({ name, classes }: Ingredient) =>
  [...ingredientTable.values()]
    .filter((other) => other.name.startsWith(name) || other.classes.some((key) => classes.includes(key)))
    .map((other) => other.name);

/** Ingredients that labels name in English, and people in their own language. */
const translated: Readonly<Record<string, Readonly<Record<AssistantLanguage, string>>>> = {
  Alcohol: { en: 'Alcohol', es: 'alcohol', de: 'Alkohol' },
  Fragrance: { en: 'Fragrance', es: 'perfume', de: 'Parfüm' },
};

/** What an ingredient is called in a language. */
export function nameIn(language: AssistantLanguage, name: string): string {
  if (translated[name]) return translated[name][language];
  const hero = [...heroTable.values()].find((one) => one.name === name || one.ingredients[0] === name);
  return hero && language !== 'en' ? hero[language] : name;
}
