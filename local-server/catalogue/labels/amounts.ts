import type { Ingredient } from '../ingredients/ingredientTable';
import { ingredientCalled } from './findIngredient';
import { withoutAccents } from './kindsByName';

/** A figure on a label, with the words on both sides. */
export interface Amount {
  before: string;
  after: string;
  /**
   * The amount in percent; 0 if it can't be converted, as with international units or milligrams of an unknown total.
   */
  percent: number;
}

const amount =
  /(?<![\p{L}\d-]|\d[.,])(\d+(?:[.,]\d+)*)\s*(%|percent\b|mg(?:\/(?:g|ml))?\b|(?:i\.?u\.?|units)(?!\p{L}))/giu;

function percentOf(figure: string, unit: string): number {
  if (/u|mg$/i.test(unit)) return 0;
  return Number(figure.replace(',', '.')) * (/mg/i.test(unit) ? 0.1 : 1) || 0;
}

const separator = /[;,•·●|\n]|\.\s/;
const hasName = (text: string | undefined) => /\p{Letter}{3}/u.test(text ?? '');

/** Finds the amounts in a text, such as "Glycolic Acid 70%", "Lactic Acid (90 %)" or "30% Salicylic Acid". */
export function amountsIn(text: string): Amount[] {
  // Split with capturing groups: each text is followed by the figure and the unit of the next amount.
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
const wordEnd = /(?:\s|(?<=\p{L})['’])+/u;

/** The ingredient that an amount belongs to, which is nearly always named before the figure. */
export function ingredientOf({ before, after }: Amount): Ingredient | undefined {
  const words = before.split(wordEnd).slice(-mostWords);
  const next = after
    .replace(/^(?:de|of|di|von)\s+/i, '')
    .split(wordEnd)
    .slice(0, mostWords);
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

/**
 * The amounts of listed ingredients that a text names, in percent, by their names in the catalogue. Many peels only
 * name the kind of acid: "AHA 30% + BHA 2%", "Peeling glicólico al 50 %".
 */
export function strengthsIn(text: string, listed: readonly Ingredient[]): ReadonlyMap<string, number> {
  const strengths = new Map<string, number>();
  for (const amount of amountsIn(text.replace(/\bBHA\b/g, betaHydroxyAcid))) {
    const name = (ingredientOf(amount) ?? acidOf(amount, listed))?.name;
    if (name) strengths.set(name, Math.max(amount.percent, strengths.get(name) ?? 0));
  }
  return strengths;
}

/** With an amount, "BHA" means beta hydroxy acid, not the preservative butylated hydroxyanisole. */
const betaHydroxyAcid = 'Beta Hydroxy Acid';

/** Names of acids on peels, in the languages of packs. They mustn't match other words, such as "glycol". */
const acids: readonly (readonly [called: RegExp, name: RegExp])[] = [
  [/\bgl[iy][ck]ol(?:i[ckq]|sau|ow)/i, /^Glycolic Acid$/],
  [/\bsali[cz][iy]l(?:i[ckq]|sau|ow|-?peel)/i, /^Salicylic Acid$/],
  [/\bla[ct]ti[ckq]|\bmilchsau/i, /^Lactic Acid$/],
  [/\bmandeli[ckq]|\bmandelsau/i, /^Mandelic Acid$/],
  [/\bp[iy]ruvi[ckq]|\bbrenztraubens/i, /^Pyruvic Acid$/],
  [
    /\bAHAs?\b|\balpha[- ]hydroxy|\bfruit acid|\bfruchtsau|\bacid\S* (?:de )?frut|\bacides de fruit/i,
    /^(?:Glycolic|Lactic|Mandelic|Malic) Acid$/,
  ],
  [/\bbeta[- ]hydroxy/i, /^Salicylic Acid$/],
];

/** An amount of something else: "Glycolic Serum, 98% of natural origin" doesn't have 98% of acid. */
const isOfSomethingElse = /^(?:of|de|natur|organic|vegan|plant|bio)/i;

function acidOf({ before, after }: Amount, listed: readonly Ingredient[]): Ingredient | undefined {
  const texts = isOfSomethingElse.test(after) ? [after] : [before, after];
  for (const text of texts) {
    const named = acids.find(([called]) => called.test(withoutAccents(text)));
    if (named) return listed.find(({ name }) => named[1].test(name));
  }
  return undefined;
}
