import { type Ingredient, ingredientTable, listed } from '../catalogue/ingredients/ingredientTable';
import { heroTable } from '../catalogue/products/heroTable';
import type { AssistantLanguage } from './questionLanguage';
import { asWords } from './reply';

/** What people say for whole families, and the member that stands for them. */
const everydayNames: Readonly<Record<string, string>> = {
  aha: 'Glycolic Acid',
  bha: 'Salicylic Acid',
  pha: 'Gluconolactone',
  ceramide: 'Ceramide Np',
  ceramides: 'Ceramide Np',
  ceramida: 'Ceramide Np',
  cica: 'Centella Asiatica',
  collagen: 'Soluble Collagen',
  hyaluron: 'Hyaluronic Acid',
  parabens: 'Methylparaben',
  peptide: 'Palmitoyl Tripeptide-1',
  peptides: 'Palmitoyl Tripeptide-1',
  silicone: 'Dimethicone',
  silicones: 'Dimethicone',
  silikone: 'Dimethicone',
  siliconas: 'Dimethicone',
  vaseline: 'Petrolatum',
  vaselina: 'Petrolatum',
  'vit c': 'Ascorbic Acid',
  'vitamin a': 'Retinol',
  retinoid: 'Retinol',
  'vitamin b5': 'Panthenol',
};

type Names = readonly (readonly [name: string, ingredient: Ingredient])[];

/** The longest first, and of equal ones what people mean by them. */
const longestFirst = (names: Names): Names => names.toSorted(([one], [other]) => other.length - one.length);

/** "Glycolic and lactic acid?" names both. */
const withoutAcid = (names: Names): Names =>
  names.flatMap(([name, ingredient]) => {
    const [, kind] = /^ (\S+) acid $/.exec(name) ?? /^ acido (\S+) $/.exec(name) ?? [];
    return kind && ingredient.facts.active && ingredient.classes.length > 0
      ? [[` ${kind} `, ingredient] as const]
      : [];
  });

const english = longestFirst([
  ...Object.entries(everydayNames).map(
    ([name, known]) => [asWords(name), ingredientTable.get(known)!] as const,
  ),
  ...[...ingredientTable.values()].flatMap((ingredient) =>
    [ingredient.name, ...listed(ingredient.facts.synonyms)].map(
      (name) => [asWords(name), ingredient] as const,
    ),
  ),
]);

const translated = (language: 'es' | 'de'): Names =>
  longestFirst([
    ...[...heroTable.values()].map(
      (hero) => [asWords(hero[language]), ingredientTable.get(hero.ingredients[0]!)!] as const,
    ),
    ...english,
  ]);

const withShortNames = (all: Names): Names => longestFirst([...all, ...withoutAcid(all)]);

const names: Readonly<Record<AssistantLanguage, Names>> = {
  en: withShortNames(english),
  es: withShortNames(translated('es')),
  de: withShortNames(translated('de')),
};

/** Those that the question names, the longest names first: "salicylic acid" isn't also an "acid". */
export function ingredientsIn(text: string, language: AssistantLanguage): Ingredient[] {
  const found = new Set<Ingredient>();
  let rest = text;
  for (const [name, ingredient] of names[language]) {
    if (!rest.includes(name)) continue;
    found.add(ingredient);
    rest = rest.replaceAll(name, ' · ');
  }
  return [...found].toSorted((one, other) => Number(!!other.facts.active) - Number(!!one.facts.active));
}

/** Whoever wants no alcohol wants none that is denatured either, and without retinol no retinal. */
export const alike = ({ name, classes }: Ingredient) =>
  [...ingredientTable.values()]
    .filter((other) => other.name.startsWith(name) || other.classes.some((key) => classes.includes(key)))
    .map((other) => other.name);

/** As people call it in the language. */
export function nameIn(language: AssistantLanguage, name: string): string {
  const hero = [...heroTable.values()].find((one) => one.name === name || one.ingredients[0] === name);
  return hero && language !== 'en' ? hero[language] : name;
}
