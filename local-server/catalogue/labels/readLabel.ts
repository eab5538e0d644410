import type { Ingredient } from '../ingredients/ingredientTable';
import { amountsIn, ingredientOf, strengthsIn } from './amounts';
import { findIngredient, ingredientCalled } from './findIngredient';
import { isMedicineByName } from './kindsByName';
import { type PackText, readPack } from './packText';
import { printedNames } from './printedNames';

export interface LabelText {
  /** As printed. */
  names: readonly string[];
  /** Those that the pack makes medicines of, although their names don't. */
  medicines?: readonly string[];
  /** In percent, by the ingredient's name in the catalogue. */
  strengths?: ReadonlyMap<string, number>;
  /** Whether the pack says that laypeople should leave it alone. */
  isForPractices?: boolean;
}

/** Longer texts are no label. */
export const longestLabel = 20_000;

/** Finds the names in the text of a pack, and what it says of them. */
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
    // What a doctor prescribes stands first: azelaic acid is in cosmetics as well.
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

/** Jessner's solution is a peel that names no amounts. */
const forPractices =
  /\bjessner|\bprofessional (?:use|peel)|\buse by professionals|\b(?:uso|usage) (?:\S+ )?prof[ei]s+ion|professionelle\w* (?:gebrauch|anwendung)|\bfachpersonal/i;

/** The front of a pack names an ingredient or two at most. */
export const fewestInList = 4;

const isKnown = (name: string) => ingredientCalled(name) !== undefined;

export const isMedicine = (label: string, known: Ingredient | undefined): boolean =>
  known ? (known.facts.isMedicine ?? false) : isMedicineByName(label);

function namesOnPack({ before, list, isRest }: PackText, actives: readonly string[]): string[] {
  const [above, listed] = [before, list].map((part) => printedNames(part, isKnown)) as [string[], string[]];
  if (listed.length === 0 || above.filter(isKnown).length >= fewestInList) return [...above, ...listed];
  // "Tretinoin 0.05% cream. Excipients: …" names what counts above its list.
  const known = above
    .map((name) => name.replace(/^.*:\s*/, ''))
    .filter((name) => isMedicine(name, findIngredient(name)) || (isRest && isKnown(name)));
  if (!isRest) return [...known, ...listed, ...actives];
  const named = [...known, ...actives.filter((name) => findIngredient(name))];
  // What nobody knows may as well be the brand or a claim: one such name stands for all.
  return [...(named.length > 0 ? named : actives.slice(0, 1)), ...listed];
}

/** The name of the active ingredient where only the inactive ones can be read. */
const unnamed = 'Unnamed Active';

/** By the names of the catalogue, where it knows them. */
function activesIn(text: string): string[] {
  const measured = amountsIn(text)
    .map((amount) => ingredientOf(amount)?.name ?? amount.before)
    .filter(Boolean);
  if (measured.length > 0) return measured;
  const names = text.split('\n').flatMap((line) => printedNames(line, isKnown));
  return names.length > 0 ? names : [unnamed];
}
