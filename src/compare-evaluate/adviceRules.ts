import type { GoalKey } from '@/product-knowledge/skin/skinGoals';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';

import { words } from './words';

/** What a routine lacks: a key of the evaluator, and the step at which a product would add it. */
export type Advice = readonly [advice: string, step: string];

/** The advice for skin goals that no product of the routine serves. */
export const defaultAdvice: Readonly<Record<GoalKey, Advice>> = {
  Controls_melanin: ['Kojic Acid', 'serum'],
  Stimulates_collagen: ['Vitamin_A', 'serum'],
  Exfoliates_outer_skin_layer: ['Glycolic Acid', 'serum'],
  Regulates_Sebum_production: ['BHA', 'serum'],
  Pore_unclogging: ['BHA', 'serum'],
  Good_against_dark_circles: ['Caffeine', 'serum'],
  Replenish_lipid_pool: ['Niacinamide', 'serum'],
  Antiinflammatory_acne: ['BHA', 'serum'],
  Antimicrobial_acne: ['Azelaic Acid', 'serum'],
  Soothes_and_calms_skin: ['Replenish_lipid_pool', 'serum'],
  Antioxidant: ['Vitamin_C', 'serum'],
  Antioxidant_not_vitamin_C: ['Vitamin_E', 'serum'],
};

export interface AdviceRule {
  step: 'serum' | 'moisturizer';
  advice: string;
  /** The text key of the advised kind of product, such as "Vitamin C serum". */
  label: string;
  /** The search for products that the advice recommends. */
  filter: SearchFiltersInput;
}

const lipids = [
  'Ceramide',
  'Centella Asiatica',
  'Cholesterol',
  'Hyaluronic_Acid',
  'Linoleic Acid',
  'Linolenic Acid',
];

const soothing = [
  'Allantoin',
  'Centella Asiatica',
  'Chamomilla Recutita Matricaria (chamomile) Flower Extract',
  'Licorice Extract',
  'Melissa Officinalis Leaf Extract',
  'Humulus Lupulus Cone Extract',
  'Helichrysum Italicum Root Extract',
  'Eucalyptus Globulus Oil',
  'Vitamin_B5',
  'Zinc Gluconate',
  'Zinc Oxide',
];

const serum = (
  advice: string,
  label: string,
  ingredient_filter: readonly string[],
  searchTerm = '',
): AdviceRule => ({
  step: 'serum',
  advice,
  label,
  // `sub_group` comes last, because the search also turns `categories` into one, and the later field counts.
  filter: { categories: [], sub_group: ['serum'], searchTerm, ingredient_filter },
});

const moisturizer = (
  advice: string,
  label: string,
  ingredient_filter: readonly string[],
  searchTerm = '',
): AdviceRule => ({
  step: 'moisturizer',
  advice,
  label,
  filter: { categories: ['moisturizer'], searchTerm, ingredient_filter },
});

const label = (step: string) => `routineTemplate.labels.${step}`;

/** The search for each piece of advice. Of several for one advice, the first counts. */
export const adviceRules: readonly AdviceRule[] = [
  serum('Vitamin_C', label('Vitamin C serum'), ['Vitamin_C'], 'Vitamin C'),
  serum('Vitamin_E', words.advice['Vitamin E serum'], ['Vitamin_E'], 'Vitamin E'),
  serum('Hyaluronic_Acid', label('Hyaluronic Acid serum'), ['Hyaluronic_Acid'], 'Hyaluronic'),
  serum('Niacinamide', label('Niacinamide serum'), ['Vitamin_B3'], 'Niacinamide'),
  serum('Vitamin_C_Derivative', label('Vitamin C serum'), ['Vitamin_C_Derivative'], 'Vitamin C'),
  serum('BHA', label('BHA serum'), ['BHA'], 'Salicyl'),
  serum('Vitamin_A', label('Retinol serum'), ['Vitamin_A']),
  moisturizer('Niacinamide', words.advice['Niacinamide moisturizer'], ['Niacinamide']),
  serum('Caffeine', words.advice['Caffeine serum'], [], 'Caffeine'),
  serum('Kojic Acid', words.advice['Kojic Acid serum'], ['Kojic Acid']),
  serum('Glycolic Acid', label('Glycolic Acid serum'), ['AHA'], 'Glycolic Acid'),
  moisturizer('Vitamin_A', label('Retinol moisturizer'), ['Vitamin_A'], 'Retinol'),
  moisturizer('Hyaluronic_Acid', label('Hyaluronic Acid moisturizer'), ['Hyaluronic_Acid']),
  serum('Azelaic Acid', words.advice['Azelaic Acid serum'], ['Azelaic Acid']),
  serum('Replenish_lipid_pool_not_niacinamide', words.advice['Serum to replenish lipid pool'], lipids),
  moisturizer('Antiinflammatory', words.advice['Antiinflammatory moisturizer'], soothing),
  serum('Replenish_lipid_pool', words.advice['Serum to replenish lipid pool'], [...lipids, 'Vitamin_B3']),
  moisturizer(
    'Replenish_lipid_pool_not_niacinamide',
    words.advice['Moisturizer to replenish lipid pool'],
    lipids,
  ),
  serum('Antiinflammatory', words.advice['Antiinflammatory serum'], soothing),
  serum('moisturizing', words.advice['Moisturizing serum'], []),
];
