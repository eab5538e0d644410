import type { PrintedWord } from '../text-recognition/textThread';

export interface LabelLine {
  text: string;
  /** The height of the letters, in any unit. */
  height: number;
}

/** What is printed on one pack, from top to bottom. */
export type Label = readonly LabelLine[];

const heightOf = ({ top, bottom }: PrintedWord) => bottom - top;
const overlap = (from: number, to: number, otherFrom: number, otherTo: number) =>
  Math.min(to, otherTo) - Math.max(from, otherFrom);

const sharedWidth = (one: PrintedWord, other: PrintedWord) =>
  overlap(one.left, one.right, other.left, other.right);
const sharedHeight = (one: PrintedWord, other: PrintedWord) =>
  overlap(one.top, one.bottom, other.top, other.bottom);

const isSamePlace = (one: PrintedWord, other: PrintedWord) =>
  sharedHeight(one, other) > Math.min(heightOf(one), heightOf(other)) / 2 &&
  sharedWidth(one, other) > Math.min(one.right - one.left, other.right - other.left) / 2;

const isSameLine = (one: PrintedWord, other: PrintedWord) =>
  sharedHeight(one, other) > Math.min(heightOf(one), heightOf(other)) / 2;

/** Words of one pack stand closer to each other than packs do, measured by their letters. */
function isSameLabel(one: PrintedWord, other: PrintedWord): boolean {
  const letters = Math.max(heightOf(one), heightOf(other));
  return isSameLine(one, other)
    ? sharedWidth(one, other) > -2 * letters
    : sharedWidth(one, other) > 0 && sharedHeight(one, other) > -6 * letters;
}

/** Edges and patterns are read as single letters and signs, often of great size. */
const isLegible = ({ text }: PrintedWord) => /[\p{Letter}\p{Number}]{2}/u.test(text);

/** Parts of a photo overlap: of a word that was read several times, the most complete reading counts. */
function withoutRepetitions(words: readonly PrintedWord[]): PrintedWord[] {
  const kept: PrintedWord[] = [];
  const longestFirst = words.filter(isLegible).sort((one, other) => other.text.length - one.text.length);
  for (const word of longestFirst) {
    if (!kept.some((other) => isSamePlace(word, other))) kept.push(word);
  }
  return kept;
}

function linesOf(words: readonly PrintedWord[]): Label {
  const lines: PrintedWord[][] = [];
  for (const word of words.toSorted((one, other) => one.top + one.bottom - other.top - other.bottom)) {
    const line = lines.find(([first]) => isSameLine(first!, word));
    if (line) line.push(word);
    else lines.push([word]);
  }
  return lines.map((line) => ({
    text: line
      .toSorted((one, other) => one.left - other.left)
      .map(({ text }) => text)
      .join(' '),
    height: Math.max(...line.map(heightOf)),
  }));
}

/** Tells by their places which words stand on one pack; the packs come from left to right. */
export function labelsOf(words: readonly PrintedWord[]): Label[] {
  const rest = new Set(withoutRepetitions(words).toSorted((one, other) => one.left - other.left));
  const labels: Label[] = [];
  for (const first of rest) {
    rest.delete(first);
    const label = [first];
    // Flood fill: the label grows while the loop runs, since each word brings its neighbours.
    for (const word of label) {
      for (const other of rest) {
        if (!isSameLabel(word, other)) continue;
        rest.delete(other);
        label.push(other);
      }
    }
    labels.push(linesOf(label));
  }
  return labels;
}
