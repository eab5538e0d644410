import { typosBetween } from '../../search/typos';
import { type Ingredient, ingredientTable } from '../ingredients/ingredientTable';
import { otherNames } from './otherNames';

/** Makers write hyphens, accents, brackets and capitals as they like. */
const keyOf = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .replace(/[^\p{Letter}\p{Number},/]+/gu, ' ')
    .trim();

interface KnownName {
  ingredient: Ingredient;
  /** Its own, and not an everyday one like "Vitamin A", which may stand for several. */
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

/** Whether it is made of words that names have: "Ethyl Lactate" is no "Ethyl Acetate" that was misread. */
const isSpeltWell = (printed: string) =>
  keyOf(printed)
    .split(' ')
    .every((word) => wordsOfNames.has(word));

const brackets = /[([{]([^()[\]{}]*)[)\]}]?/g;

/** The ingredient that is called so, without guessing. */
export function ingredientCalled(printed: string): Ingredient | undefined {
  const whole = names.get(keyOf(printed));
  if (whole || !/[([{]/.test(printed)) return whole?.ingredient;
  const outer = names.get(keyOf(printed.replace(brackets, ' ')));
  const inner = names.get(keyOf([...printed.matchAll(brackets)].map(([, text]) => text).join(' ')));
  // "Vitamin A (Retinyl Palmitate)": the exact name tells more than the everyday one.
  return ([outer, inner].find((name) => name?.isOwn) ?? outer ?? inner)?.ingredient;
}

/** Each name of a label is asked for several times, and an unknown one is slow to look up. */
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

/** Letters are misread; a digit or a single letter tells one substance from another. */
const distinction = (key: string) => (key.match(/\d+|(?<!\p{L})\p{L}(?!\p{L})/gu) ?? []).join(' ');

/** By their first letter, which is seldom misread. */
const namesFrom = new Map<string, (readonly [name: string, ingredient: Ingredient])[]>();
for (const [name, { ingredient }] of names) {
  const letter = name.slice(0, 1);
  if (!namesFrom.has(letter)) namesFrom.set(letter, []);
  namesFrom.get(letter)!.push([name, ingredient]);
}

/** Within a word or at its end, where "Ceteth-10" has a hyphen. */
const misreadDigit = /(?<=\p{L})[01](?=\p{L})|(?<=\p{L}{3})[01](?!\p{N})/gu;

/** A photo's text has "Glycerln" or "Linaloo1", and "Parfurn" for perfume. Short names are too much alike to guess. */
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

/** "Encapsulated Retinol", "Natural Fragrance": what people have to be warned of keeps its warning. */
function findWarning(printed: string): Ingredient | undefined {
  const key = ` ${keyOf(printed)} `;
  return warnings.find(([name]) => key.includes(` ${name} `))?.[1].ingredient;
}
