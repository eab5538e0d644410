/** The key of an allergen's warning by its level. */
export const lvls: Readonly<Record<number, string>> = { 1: 'low', 2: 'medium', 3: 'high' };

/** The key of a pregnancy warning by its level; the lowest level is no reason to warn. */
export const lvlsPregnancy: Readonly<Record<number, string>> = { 2: 'pregnancyMed', 3: 'pregnancyHigh' };

/** The key of the warning that an ingredient clogs pores, by its level from 0 to 5. */
export function comedogenicScore(level: number): 'comedogenicityMedium' | 'comedogenicityHigh' | undefined {
  if (level < 2) return undefined;
  return level < 4 ? 'comedogenicityMedium' : 'comedogenicityHigh';
}

/** Fields of an ingredient whose sentences have translations. */
export const translations: readonly string[] = ['microplastic_warning', 'environmental_warning'];

/** The possible functions of an ingredient in a product. */
export const ingredientFunctions: ReadonlySet<string> = new Set([
  'ABRASIVE',
  'ABSORBENT',
  'ANTICAKING',
  'ANTICORROSIVE',
  'ANTIDANDRUFF',
  'ANTIFOAMING',
  'ANTIMICROBIAL',
  'ANTIOXIDANT',
  'ANTIPERSPIRANT',
  'ANTIPLAQUE',
  'ANTISEBORRHOEIC',
  'ANTISEBORRHEIC',
  'ANTISTATIC',
  'ASTRINGENT',
  'BINDING',
  'BLEACHING',
  'BUFFERING',
  'BOTANICAL',
  'BULKING',
  'CHELATING',
  'CLEANSING',
  'COSMETIC COLORANT',
  'DENATURANT',
  'DEODORANT',
  'DEPILATORY',
  'DETANGLING',
  'EMOLLIENT',
  'EMULSIFYING',
  'EMULSION STABILISING',
  'FILM FORMING',
  'FLAVOURING',
  'FOAM BOOSTING',
  'FOAMING',
  'GEL FORMING',
  'HAIR CONDITIONING',
  'HAIR DYEING',
  'HAIR FIXING',
  'HAIR WAVING OR STRAIGHTENING',
  'HUMECTANT',
  'HYDROTROPE',
  'KERATOLYTIC',
  'MASKING',
  'MOISTURISING',
  'NAIL CONDITIONING',
  'NOT REPORTED',
  'OPACIFYING',
  'ORAL CARE',
  'OXIDISING',
  'PEARLESCENT',
  'PERFUMING',
  'FRAGRANCE',
  'PLASTICISER',
  'PRESERVATIVE',
  'PROPELLANT',
  'REDUCING',
  'REFATTING',
  'REFRESHING',
  'SKIN CONDITIONING',
  'SKIN PROTECTING',
  'SMOOTHING',
  'SOLVENT',
  'SOOTHING',
  'STABILISING',
  'SURFACTANT',
  'TANNING',
  'TONIC',
  'UV ABSORBER',
  'UV FILTER',
  'VISCOSITY CONTROLLING',
]);
