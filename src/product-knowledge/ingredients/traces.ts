/** Labels are sorted by amount. The fragrance usually begins with one of these, and its components follow. */
const firstScents: readonly string[] = ['Fragrance', 'Aroma', 'Linalool', 'Limonene'];

/** Ingredients typically used at 1% or less, so whatever a label lists after one of them is at most 1% as well. */
const sparing: readonly string[] = [
  ...firstScents,
  'Phenoxyethanol',
  'Xanthan Gum',
  'Sodium Benzoate',
  'Potassium Sorbate',
  'Benzoic Acid',
  'Sorbic Acid',
  'Dehydroacetic Acid',
  'Sodium Dehydroacetate',
  'Benzyl Alcohol',
  'Chlorphenesin',
  'Sodium Anisate',
  'Sodium Levulinate',
  'Methylparaben',
  'Tetrasodium Edta',
  'Disodium Edta',
  'Carbomer',
  'Allantoin',
  'Ceramide Np',
  'Ethylhexylglycerin',
];

const isOil = (name: string) => name.endsWith(' Oil') || name === 'Camphor';
const isFruitAcid = (name: string) => /^(?:Glycolic|Lactic|Malic|Mandelic|Tartaric) Acid$/.test(name);

/**
 * Ingredients in amounts too small to help or irritate skin: essential oils that are part of the fragrance, acids that
 * only adjust the pH, and salicylic acid as a preservative. Retinol isn't among them, because it works in any amount.
 */
export function tracesIn(ingredients: readonly string[]): ReadonlySet<string> {
  const behind = (openers: readonly string[]) => {
    const place = ingredients.findIndex((name) => openers.includes(name));
    return place < 0 ? [] : ingredients.slice(place);
  };
  // Natural cosmetics are preserved with benzyl alcohol, sorbic acid and a tenth of the salicylic acid in a peel.
  const isPreserved =
    ingredients.includes('Sorbic Acid') && behind(['Benzyl Alcohol']).includes('Salicylic Acid');
  return new Set([
    ...behind(firstScents).filter(isOil),
    ...behind(sparing).filter(isFruitAcid),
    ...(isPreserved ? ['Salicylic Acid'] : []),
  ]);
}
