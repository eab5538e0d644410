import type { Ingredient } from '../ingredients/ingredientTable';
import { ingredientCalled } from './findIngredient';

/** A figure on a label, with the words on both sides. */
export interface Amount {
  before: string;
  after: string;
  /** 0 for international units. */
  percent: number;
}

const amount =
  /(?<![\p{L}\d-]|\d[.,])(\d+(?:[.,]\d+)*)\s*(%|percent\b|mg\/(?:g|ml)\b|(?:i\.?u\.?|units)(?!\p{L}))/giu;

function percentOf(figure: string, unit: string): number {
  if (/u/i.test(unit)) return 0;
  return Number(figure.replace(',', '.')) * (/mg/i.test(unit) ? 0.1 : 1) || 0;
}

const separator = /[;,•·●|\n]|\.\s/;
const hasName = (text: string | undefined) => /\p{Letter}{3}/u.test(text ?? '');

/** "Glycolic Acid 70%", "Lactic Acid (90 %)", "Salicylic Acid, 30 %", "30% Salicylic Acid". */
export function amountsIn(text: string): Amount[] {
  // What stands between amounts, each time followed by the next figure and its unit.
  const parts = text.split(amount);
  const amounts: Amount[] = [];
  for (let at = 0; at + 3 < parts.length; at += 3) {
    const [part, figure, unit, next] = parts.slice(at, at + 4) as [string, string, string, string];
    const [last, beforeLast] = part.split(separator).slice(-2).toReversed();
    const after = next.replace(/^(?:[^\S\n]|[)\]])*(?:\(?w\/[wv]\)?)?/i, '').split(separator, 1)[0]!;
    const before = (hasName(last) || hasName(after) ? last : beforeLast) ?? '';
    amounts.push({
      before: trimmed(before.slice(-longestName)),
      after: trimmed(after.slice(0, longestName)),
      percent: percentOf(figure, unit),
    });
  }
  return amounts;
}

const longestName = 120;

const trimmed = (text: string) =>
  text.replace(/^[\s.…:)\]-]+|[\s.…:([-]+$/g, '').replace(/\s(?:al?|at|zu|à)$/i, '');

const mostWords = 6;

/** What there is so much of: nearly always the ingredient before the figure. */
export function ingredientOf({ before, after }: Amount): Ingredient | undefined {
  const words = before.split(/\s+/).slice(-mostWords);
  const next = after.split(/\s+/).slice(0, mostWords);
  const names = [
    ...words.map((_, from) => words.slice(from)),
    ...next.map((_, left) => next.slice(0, next.length - left)),
  ];
  for (const name of names) {
    const ingredient = ingredientCalled(name.join(' '));
    if (ingredient) return ingredient;
  }
  return undefined;
}

/** How many percent a text names of an ingredient, by the ingredient's name. */
export function strengthsIn(text: string): ReadonlyMap<string, number> {
  const strengths = new Map<string, number>();
  for (const amount of amountsIn(text)) {
    const name = ingredientOf(amount)?.name;
    if (name) strengths.set(name, Math.max(amount.percent, strengths.get(name) ?? 0));
  }
  return strengths;
}
