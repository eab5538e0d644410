/** Ingredient classes of which skin bears one an evening, by kind. The esters of vitamin A are too mild to count. */
export const strongClasses = {
  retinoids: ['Vitamin_A', 'Vitamin_A_Derivative'],
  acids: ['AHA', 'AHAs_highMW', 'BHA'],
  peroxide: ['Dibenzoyl Peroxide'],
} as const;

/** Of whom more would be too much for somebody who uses the held ones: none of the same kind, and no third kind. */
export function classesInPlenty(held: readonly string[]): string[] {
  const kinds = Object.values(strongClasses);
  const known = kinds.filter((classes) => classes.some((name) => held.includes(name)));
  return (known.length > 1 ? kinds : known).flat();
}

/** Skin with one of these burns under all of them, and often reacts to perfume. */
export const concernsThatBurn: readonly string[] = [
  'concern_eczema',
  'concern_rosacea',
  'concern_sensitized',
  'concern_sensitive_skin',
];

export const isIrritable = (concerns: readonly string[]): boolean =>
  concerns.some((concern) => concernsThatBurn.includes(concern));

/** What skin with these concerns is advised not to add. */
export const classesThatBurn = (concerns: readonly string[]): string[] =>
  isIrritable(concerns) ? Object.values(strongClasses).flat() : [];
