import { typosBetween } from '../../search/typos';
import { type Ingredient, ingredientTable } from '../ingredients/ingredientTable';
import { otherNames } from './otherNames';

/** The lookup key of a name, without differences in hyphens, accents, brackets and capitals. */
const keyOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .replace(/[^\p{Letter}\p{Number},/]+/gu, ' ')
    .trim();

interface KnownName {
  ingredient: Ingredient;
  /**
   * Whether this is the ingredient's exact name, and not an everyday one such as "Vitamin A", which can mean several.
   */
  isOwn: boolean;
}

const ingredients = [...ingredientTable.values()];
const names: ReadonlyMap<string, KnownName> = new Map<string, KnownName>([
  ...ingredients.flatMap((ingredient) =>
    ingredient.synonyms.map((name) => [keyOf(name), { ingredient, isOwn: false }] as const),
  ),
  ...ingredients.map((ingredient) => [keyOf(ingredient.name), { ingredient, isOwn: true }] as const),
]);

const wordsOfNames = new Set([...names.keys(), ...otherNames.map(keyOf)].flatMap((name) => name.split(' ')));

/** Whether all words of a name are spelt correctly: then "Ethyl Lactate" isn't a misread "Ethyl Acetate". */
const isSpeltWell = (printed: string) =>
  keyOf(printed)
    .split(' ')
    .every((word) => wordsOfNames.has(word));

const brackets = /[([{]([^()[\]{}]*)[)\]}]?/g;

/** Finds an ingredient by its exact name or a synonym, without guessing. */
export function ingredientCalled(printed: string): Ingredient | undefined {
  const whole = names.get(keyOf(printed));
  if (whole || !/[([{]/.test(printed)) return whole?.ingredient;
  const outer = names.get(keyOf(printed.replace(brackets, ' ')));
  const inner = names.get(keyOf([...printed.matchAll(brackets)].map(([, text]) => text).join(' ')));
  // In "Vitamin A (Retinyl Palmitate)", the exact name is preferred to the everyday one.
  return ([outer, inner].find((name) => name?.isOwn) ?? outer ?? inner)?.ingredient;
}

/** Names are looked up several times for each label, and unknown ones are slow to look up. */
const cache = new Map<string, Ingredient | undefined>();
const mostCached = 1000;

export function findIngredient(printed: string): Ingredient | undefined {
  if (!cache.has(printed)) {
    if (cache.size >= mostCached) cache.clear();
    cache.set(printed, lookUp(printed));
  }
  return cache.get(printed);
}

function lookUp(printed: string): Ingredient | undefined {
  const exact = ingredientTable.get(printed);
  if (exact) return exact;
  const known =
    ingredientCalled(printed) ??
    (isSpeltWell(printed) ? undefined : findMisread(printed)) ??
    findWarning(printed);
  if (!known || known.kinds.has('nano') || !/\bnano\b/i.test(printed)) return known;
  return { ...known, kinds: new Set([...known.kinds, 'nano']) };
}

/**
 * The digits and single letters in a name. They must match, because they distinguish substances, while other letters
 * may be misread.
 */
const distinction = (key: string) => (key.match(/\d+|(?<!\p{L})\p{L}(?!\p{L})/gu) ?? []).join(' ');

/** Known names by their first letter, which is rarely misread, to compare fewer of them. */
const namesFrom = new Map<string, (readonly [name: string, ingredient: Ingredient])[]>();
for (const [name, { ingredient }] of names) {
  const letter = name.slice(0, 1);
  if (!namesFrom.has(letter)) namesFrom.set(letter, []);
  namesFrom.get(letter)!.push([name, ingredient]);
}

/** A digit inside or at the end of a word is a misread letter, unless a hyphen precedes it, as in "Ceteth-10". */
const misreadDigit = /(?<=\p{L})[01](?=\p{L})|(?<=\p{L}{3})[01](?!\p{N})/gu;

/**
 * Finds an ingredient despite reading errors in a photo, such as "Glycerln", "Linaloo1" or "Parfurn". Short names are
 * too similar to guess.
 */
function findMisread(printed: string): Ingredient | undefined {
  const key = keyOf(printed.replace(brackets, ' ')).replace(misreadDigit, (digit) =>
    digit === '0' ? 'o' : 'l',
  );
  const withM = names.get(key.replaceAll('rn', 'm'));
  if (withM) return withM.ingredient;
  if (key.length < 7) return undefined;
  let best: { ingredient: Ingredient; typos: number } | undefined;
  for (const [known, ingredient] of namesFrom.get(key.slice(0, 1)) ?? []) {
    if (Math.abs(known.length - key.length) > 2) continue;
    const typos = typosBetween(key, known, false);
    if (typos === undefined || (best && typos >= best.typos) || distinction(known) !== distinction(key))
      continue;
    best = { ingredient, typos };
  }
  return best?.ingredient;
}

const warnings = [...names].filter(([, { ingredient }]) =>
  ['pregnant', 'allergen', 'fragrance'].some((kind) => ingredient.kinds.has(kind)),
);

/** Finds an ingredient with a warning inside a longer name, such as "Encapsulated Retinol" or "Natural Fragrance". */
function findWarning(printed: string): Ingredient | undefined {
  const key = ` ${keyOf(printed)} `;
  return warnings.find(([name]) => key.includes(` ${name} `))?.[1].ingredient;
}
