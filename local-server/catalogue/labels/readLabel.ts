import type { Ingredient } from '../ingredients/ingredientTable';
import { amountsIn, ingredientOf, strengthsIn } from './amounts';
import { findIngredient, ingredientCalled } from './findIngredient';
import { isMedicineByName } from './kindsByName';
import { type PackText, readPack } from './packText';
import { printedNames } from './printedNames';

export interface LabelText {
  /** The names of the ingredients as printed. */
  names: readonly string[];
  /** The names of ingredients that only the pack's text reveals as medicines. */
  medicines?: readonly string[];
  /** The ingredients' amounts in percent, by their names in the catalogue. */
  strengths?: ReadonlyMap<string, number>;
  /** Whether the pack says that the product is for professional use. */
  isForPractices?: boolean;
}

/** The most characters that are read; a longer text isn't a label. */
export const longestLabel = 20_000;

/** Reads the names of the ingredients from a pack, with their amounts and other hints. */
export function readLabel(text: string): LabelText {
  if (text.length > longestLabel) return { names: [] };
  const pack = readPack(text);
  const actives = pack.actives === undefined ? [] : activesIn(pack.actives);
  const names = namesOnPack(pack, actives);
  const unknownActives = actives.filter((name) => names.includes(name) && !findIngredient(name));
  const isUnexplained =
    onPrescription.test(text) &&
    ![...names, ...actives].some((name) => isMedicine(name, findIngredient(name)));
  return {
    names,
    // On a prescription pack without a known medicine, the first ingredient counts as one: it can also be a cosmetic
    // one, such as azelaic acid.
    medicines: isUnexplained && unknownActives.length === 0 ? names.slice(0, 1) : unknownActives,
    strengths: strengthsIn(
      `${pack.before}\n${pack.list}`,
      names.flatMap((name) => findIngredient(name) ?? []),
    ),
    isForPractices: forPractices.test(text),
  };
}

const onPrescription =
  /\brx only|\bprescription (?:only|medicine)|(?:verschreibungs|rezept)pflichtig|\bprescripci[oó]n m[eé]dica|\bsur ordonnance|\breceta m[eé]dica|\bricetta medica/i;

/** Signs of professional use. Jessner's solution is a peel that names no amounts. */
const forPractices =
  /\bjessner|\bprofessional (?:use|peel)|\buse by professionals|\b(?:uso|usage) (?:\S+ )?prof[ei]s+ion|professionelle\w* (?:gebrauch|anwendung)|\bfachpersonal/i;

/** The fewest known names that make a list; the front of a pack has one or two. */
export const fewestInList = 4;

const isKnown = (name: string) => ingredientCalled(name) !== undefined;

export const isMedicine = (label: string, known: Ingredient | undefined): boolean =>
  known ? (known.facts.isMedicine ?? false) : isMedicineByName(label);

function namesOnPack({ before, list, isRest }: PackText, actives: readonly string[]): string[] {
  const [above, listed] = [before, list].map((part) => printedNames(part, isKnown)) as [string[], string[]];
  if (listed.length === 0 || above.filter(isKnown).length >= fewestInList) return [...above, ...listed];
  // A medicine can be named before its list, as in "Tretinoin 0.05% cream. Excipients: …".
  const known = above
    .map((name) => name.replace(/^.*:\s*/, ''))
    .filter((name) => isMedicine(name, findIngredient(name)) || (isRest && isKnown(name)));
  if (!isRest) return [...known, ...listed, ...actives];
  const named = [...known, ...actives.filter((name) => findIngredient(name))];
  // Unknown names can also be a brand or a claim, so only the first is taken for the active ingredient.
  return [...(named.length > 0 ? named : actives.slice(0, 1)), ...listed];
}

/** The name for an active ingredient that can't be read. */
const unnamed = 'Unnamed Active';

/** The active ingredients of a medicine, by their names in the catalogue if they are known. */
function activesIn(text: string): string[] {
  const measured = amountsIn(text)
    .map((amount) => ingredientOf(amount)?.name ?? amount.before)
    .filter(Boolean);
  if (measured.length > 0) return measured;
  const names = text.split('\n').flatMap((line) => printedNames(line, isKnown));
  return names.length > 0 ? names : [unnamed];
}
