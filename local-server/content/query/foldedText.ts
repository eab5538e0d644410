/** A text without capitals and accents: "acne" finds "Acné". */
export function folded(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** Searched texts are also stored in folded form, because SQLite ignores case for ASCII letters only. */
export const foldedName = (name: string) => `${name}~`;
