/** How to use products with an ingredient of some class. Several sentences are keys of the app's text tables. */
export interface IngredientUse {
  /** The time of day for the ingredient: 3 evening only, 2 better in the evening, 1 any time, 0 best in the morning. */
  am_number: number;
  am_comment: string | null;
  usage_frequency_per_week: number | null;
  usage_frequency: string | null;
  waiting_time_minutes: number | null;
  waiting_time: string | null;
}

const sunSensitive = 'Can be photosensitizing, needs to be paired with sunscreen';
const fadesInLight = 'Can be inhibited by UV radiation, should be paired with sunscreen';
const nightOnly = "Significantly increases the skin's sensitivity to the sun, avoid for AM routine";

const slowStart = 'Begin with two evenings a week, more often only while your skin feels fine';
const someDays = 'Use two to three times a week';
const onceOrTwice =
  'Recommended usage is up to twice daily. For those with sensitive skin, it is advised to use it once daily.';

const advice = (
  am_number: number,
  am_comment: string | null,
  usage_frequency_per_week: number | null,
  usage_frequency: string | null,
  waiting_time_minutes: number | null = null,
): IngredientUse => ({
  am_number,
  am_comment,
  usage_frequency_per_week,
  usage_frequency,
  waiting_time_minutes,
  waiting_time:
    waiting_time_minutes === null ? null : `Wait ${waiting_time_minutes} minutes before the next step`,
});

/** Advice by ingredient class; ingredients without an entry can be used at any time. */
export const ingredientUse: Readonly<Record<string, IngredientUse>> = {
  Vitamin_A: advice(3, nightOnly, 2, slowStart, 10),
  Vitamin_A_Derivative: advice(3, nightOnly, 2, slowStart, 5),
  Vitamin_A_Ester: advice(2, fadesInLight, 7, 'Use daily'),
  AHA: advice(2, sunSensitive, 3, someDays, 10),
  AHAs_highMW: advice(2, sunSensitive, 3, someDays, 5),
  PHA: advice(1, sunSensitive, 7, 'Use daily'),
  BHA: advice(1, sunSensitive, 3, someDays, 5),
  'Phototoxic Oil': advice(3, nightOnly, null, null),
  'Enzymatic exfoliant': advice(1, sunSensitive, 2, someDays),
  'Dibenzoyl Peroxide': advice(2, fadesInLight, 7, 'Use daily', 5),
  Sulfur: advice(
    1,
    null,
    14,
    'It is recommended to apply this product twice a day, although it may have a strong smell',
  ),
  Vitamin_C: advice(0, fadesInLight, 7, 'Apply once a day in the morning', 5),
  Vitamin_C_Derivative: advice(1, null, 14, 'Apply once or twice a day'),
  Vitamin_B3: advice(1, null, 14, onceOrTwice),
  'Azelaic Acid': advice(1, null, 14, onceOrTwice, 2),
  'Alpha-arbutin': advice(1, null, 14, 'Recommended for use up to twice daily'),
  'Kojic Acid': advice(2, sunSensitive, 7, 'Use daily'),
  'Tranexamic Acid': advice(1, null, 14, 'Recommended for use up to twice daily'),
  Resorcinol: advice(2, sunSensitive, 7, 'Use daily'),
  Bakuchiol: advice(1, null, 14, 'Apply once or twice a day'),
  Peptide: advice(1, null, 14, 'Apply once or twice a day'),
  Caffeine: advice(1, null, 14, 'Apply once or twice a day'),
  Hyaluronic_Acid: advice(1, null, 14, 'Recommended for use up to twice daily'),
  Ceramide: advice(1, null, null, null),
  'Centella Asiatica': advice(1, null, null, null),
  'Licorice Extract': advice(1, null, null, null),
  'Tea-tree Oil': advice(1, null, 3, someDays),
  'Zinc Gluconate': advice(1, null, null, null),
  Vitamin_B5: advice(1, null, null, null),
  Vitamin_E: advice(1, null, null, null),
  'Camellia Sinensis (yellow Tea) Leaf Extract': advice(1, null, null, null),
  'Hydroxyphenoxy Propionic Acid': advice(1, null, 14, 'Recommended for use up to twice daily'),
  'Acetyl Glucosamine': advice(1, null, null, null),
  Plant_based_BHA: advice(1, null, null, null),
  Allantoin: advice(1, null, null, null),
};
