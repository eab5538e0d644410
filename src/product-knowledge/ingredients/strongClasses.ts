/** Strong ingredient classes, by kind: skin bears one of them an evening. Esters of vitamin A are too mild to count. */
export const strongClasses = {
  retinoids: ['Vitamin_A', 'Vitamin_A_Derivative'],
  acids: ['AHA', 'AHAs_highMW', 'BHA'],
  peroxide: ['Dibenzoyl Peroxide'],
} as const;

export const allStrongClasses: readonly string[] = Object.values(strongClasses).flat();

/** Strong classes not to add to those that a person uses already: none of the same kind, and no third kind. */
export function classesInPlenty(held: readonly string[]): string[] {
  const kinds = Object.values(strongClasses);
  const known = kinds.filter((classes) => classes.some((name) => held.includes(name)));
  return (known.length > 1 ? kinds : known).flat();
}

/** Concerns of irritable skin, which strong ingredients burn, and which often reacts to perfume. */
export const concernsThatBurn: readonly string[] = [
  'concern_eczema',
  'concern_rosacea',
  'concern_sensitized',
  'concern_sensitive_skin',
];

export const isIrritable = (concerns: readonly string[]): boolean =>
  concerns.some((concern) => concernsThatBurn.includes(concern));

/** The ingredient classes that people with some concerns are advised not to use. */
export const classesThatBurn = (concerns: readonly string[]): readonly string[] =>
  isIrritable(concerns) ? allStrongClasses : [];
