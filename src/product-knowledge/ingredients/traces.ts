/** With one of these, a label begins to name its scents. */
const firstScents: readonly string[] = ['Fragrance', 'Aroma', 'Linalool', 'Limonene'];

/** There is one percent of these at most, and so of everything behind them. */
const sparing: readonly string[] = [
  ...firstScents,
  'Phenoxyethanol',
  'Xanthan Gum',
  'Sodium Benzoate',
  'Potassium Sorbate',
  'Disodium Edta',
  'Carbomer',
  'Allantoin',
  'Ceramide Np',
  'Ethylhexylglycerin',
];

const isOil = (name: string) => name.endsWith(' Oil') || name === 'Camphor';
const isFruitAcid = (name: string) => /^(?:Glycolic|Lactic|Malic|Mandelic|Tartaric) Acid$/.test(name);

/**
 * What a label names for the sake of order: essential oils that are a part of the perfume, and acids that only set how
 * sour a product is. So little neither helps skin nor burns it, in the sun or without. Retinol does both, wherever it
 * stands.
 */
export function tracesIn(ingredients: readonly string[]): ReadonlySet<string> {
  const behind = (openers: readonly string[]) => {
    const place = ingredients.findIndex((name) => openers.includes(name));
    return place < 0 ? [] : ingredients.slice(place);
  };
  return new Set([...behind(firstScents).filter(isOil), ...behind(sparing).filter(isFruitAcid)]);
}
