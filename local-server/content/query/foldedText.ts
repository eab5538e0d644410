/** A text without capitals and accents: "acne" finds "Acné". */
export function folded(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** Records keep the folded form of a searched text beside it, because SQLite can't fold other letters than English. */
export const foldedName = (name: string) => `${name}~`;
