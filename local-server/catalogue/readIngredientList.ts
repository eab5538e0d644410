import { typosBetween } from '../search/typos';
import { type Ingredient, ingredientTable, listed } from './ingredients/ingredientTable';

export interface LabelIngredient {
  /** As printed. */
  label: string;
  /** As in every product's `ingredients_normalized`. */
  name: string;
  /** Undefined for a name that the catalogue has never seen. */
  known: Ingredient | undefined;
}

/** Reads a label's text, with its brackets, asterisks and a photo's reading errors, or a list of names. */
export function readIngredientList(list: string | readonly string[]): LabelIngredient[] {
  const labels = typeof list === 'string' ? splitLabel(list) : list;
  const seen = new Set<string>();
  return labels.flatMap((label) => {
    const known = findIngredient(label);
    const name = known?.name ?? normalizeName(label);
    if (name === '' || seen.has(name)) return [];
    seen.add(name);
    return [{ label, name, known }];
  });
}

/** "Peg-40 Stearate": every word begins with a capital and has no other. */
const normalizeName = (label: string) =>
  label
    .trim()
    .split(/\s+/)
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

const longestName = 120;

/** The heading, in any of the languages that labels carry, and what a camera saw above it. */
const heading = /^(?:[^]*\n)?[^:,\n]{0,40}(ingr[eé]dien|inhalt|zutaten|inci|composi)[^:,\n]{0,20}:/i;

/** Whether a photo's text is the back of a pack; a front names an ingredient or two at most. */
export function showsIngredients(text: string): boolean {
  return heading.test(text) || readIngredientList(text).filter(({ known }) => known).length > 3;
}

function splitLabel(text: string): string[] {
  const list = text.replace(heading, '').trim();
  // A comma between digits belongs to a name: 1,2-hexanediol.
  const names = list.split(/[;•·|]|,(?!\d)|(?<!\d),|\.\s|\.$/);
  return (names.length > 1 ? names.flatMap(splitLines) : list.split('\n'))
    .map((name) =>
      name
        .replace(/[*†°®™]+/g, '')
        .replace(/\s+/g, ' ')
        .trim(),
    )
    .filter((name) => name.length > 1 && name.length <= longestName && /\p{Letter}/u.test(name));
}

/** Between commas, a line mostly ends within a name. It ends a name when that is known by itself. */
function splitLines(text: string): string[] {
  const names: string[] = [];
  for (const line of text.split('\n')) {
    const before = names.at(-1);
    const whole = `${before ?? ''} ${line}`.trim();
    if (before === undefined || (findIngredient(before) && !findIngredient(whole))) names.push(line);
    else names[names.length - 1] = whole;
  }
  return names;
}

function findIngredient(label: string): Ingredient | undefined {
  const exact = ingredientTable.get(label);
  if (exact) return exact;
  const name = normalizeName(label);
  const withoutBrackets = normalizeName(label.replace(/[([][^)\]]*[)\]]?/g, ' '));
  const insideBrackets = normalizeName(/[([]([^)\]]+)[)\]]/.exec(label)?.[1] ?? '');
  return (
    namesOnLabels.get(name) ??
    namesOnLabels.get(withoutBrackets) ??
    namesOnLabels.get(insideBrackets) ??
    findMisread(withoutBrackets)
  );
}

/** A photo's text has "Glycerln" for glycerin. Short names are too much alike to guess. */
function findMisread(name: string): Ingredient | undefined {
  if (name.length < 7) return undefined;
  let best: { ingredient: Ingredient; typos: number } | undefined;
  for (const [known, ingredient] of namesOnLabels) {
    if (Math.abs(known.length - name.length) > 2 || known[0] !== name[0]) continue;
    const typos = typosBetween(name, known, false);
    if (typos !== undefined && (!best || typos < best.typos)) best = { ingredient, typos };
  }
  return best?.ingredient;
}

const namesOnLabels: ReadonlyMap<string, Ingredient> = new Map(
  [...ingredientTable.values()].flatMap((ingredient) =>
    [ingredient.name, ...listed(ingredient.facts.synonyms)].map((name) => [normalizeName(name), ingredient]),
  ),
);
