import { type Ingredient, ingredientTable, listed } from '../catalogue/ingredients/ingredientTable';
import { ingredientUse } from '../catalogue/ingredients/ingredientUse';
import { heroTable } from '../catalogue/products/heroTable';
import { personIn, pregnancyLines } from './person';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { asWords, type Question, type Reply } from './reply';
import { translatedGuide } from './translatedIngredients';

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
export function ingredientsIn(text: string, language: AssistantLanguage = 'en'): Ingredient[] {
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

export function answerAboutIngredients(question: Question): Reply | undefined {
  const language = languageOf(question.text);
  const [ingredient] = ingredientsIn(question.text, language);
  if (!ingredient || language === 'en') return ingredient && aboutIngredient(ingredient, question);
  const about = translatedGuide(ingredient.name, language);
  if (!about) return undefined;
  const warnings = personIn(question).isPregnant ? pregnancyLines([ingredient], language) : [];
  return { response: [...warnings, about].join('\n') };
}

function aboutIngredient(ingredient: Ingredient, question: Question): Reply {
  const { name, facts } = ingredient;
  const lines = [`**${name}** ${facts.about}`, facts.opinion, ...adviceOn(ingredient), facts.restrictions];
  const { isPregnant } = personIn(question);
  if (isPregnant) lines.unshift(...pregnancyLines([ingredient], 'en'));
  // Who is warned of it isn't shown products that hold it.
  const isWarnedOf = (isPregnant && (facts.pregnant ?? 0) >= 2) || ingredient.quality < 0;
  return {
    response: lines.filter(Boolean).join('\n'),
    thinking: `The ingredient guide has an entry for ${name}.`,
    suggestions: [`Can I combine ${name} with retinol?`, `Which serum has ${name}?`].slice(
      name === 'Retinol' ? 1 : 0,
    ),
    ...(!isWarnedOf && { filters: { include_ingredients: [name] } }),
  };
}

/** How often and when, as the guide says it for the ingredient's class; of a medicine, that's for a doctor to say. */
export function adviceOn({ classes, facts }: Ingredient): string[] {
  if (facts.isMedicine) return [];
  const use = classes.map((key) => ingredientUse[key]).find(Boolean);
  return [use?.usage_frequency, use?.am_comment, use?.waiting_time]
    .filter((advice) => typeof advice === 'string')
    .map((advice) => `- ${advice}`);
}
