import type { Ingredient } from '../ingredients/ingredientTable';
import { findIngredient, ingredientCalled } from './findIngredient';
import { isMedicineByName, kindsByName } from './kindsByName';
import { readPack } from './packText';
import { printedNames } from './printedNames';

export interface LabelIngredient {
  /** As printed. */
  label: string;
  /** As in every product's `ingredients_normalized`. */
  name: string;
  /** Undefined for a name that the catalogue has never seen. */
  known: Ingredient | undefined;
  /** The product tags it sets, without "tag_". */
  kinds: ReadonlySet<string>;
  isMedicine: boolean;
}

/** Reads a label's text, with whatever else stands on the pack and a photo's reading errors, or a list of names. */
export function readIngredientList(list: string | readonly string[]): LabelIngredient[] {
  const seen = new Set<string>();
  return (typeof list === 'string' ? namesOnPack(list) : list).flatMap((label) => {
    const known = findIngredient(label);
    const name = known?.name ?? normalizeName(label);
    if (name === '' || seen.has(name)) return [];
    seen.add(name);
    return [{ label, name, known, kinds: known?.kinds ?? kindsByName(name), isMedicine: isMedicine(label) }];
  });
}

function isMedicine(label: string): boolean {
  const known = findIngredient(label);
  return known ? (known.facts.isMedicine ?? false) : isMedicineByName(label);
}

/** "Peg-40 Stearate": every word begins with a capital and has no other. */
const normalizeName = (label: string) =>
  label
    .trim()
    .split(/\s+/)
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

const isKnown = (name: string) => ingredientCalled(name) !== undefined;

/** The front of a pack names an ingredient or two at most. */
const fewestInList = 4;

function namesOnPack(text: string): string[] {
  const { before, list, isRest } = readPack(text);
  const [above, listed] = [before, list].map((part) => printedNames(part, isKnown)) as [string[], string[]];
  const isList = listed.length === 0 || above.filter(isKnown).length >= fewestInList;
  // "Tretinoin 0.05% cream. Excipients: …" names what counts above its list.
  const actives = above
    .map((name) => name.replace(/^.*:\s*/, ''))
    .filter((name) => isMedicine(name) || (isRest && isKnown(name)));
  return [...(isList ? above : actives), ...listed];
}

/** Whether a photo's text is the back of a pack. */
export const showsIngredients = (text: string): boolean =>
  readPack(text).list !== '' || readIngredientList(text).filter(({ known }) => known).length >= fewestInList;
