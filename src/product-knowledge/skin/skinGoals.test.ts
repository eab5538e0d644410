import { categorizeGoals } from './skinGoals';

it.each([
  [{}, [], []],
  [{ skinType: null, skinConcerns: null }, [], []],
  [{ skinType: 'normal', skinConcerns: ['concern_eczema', 'unheard_of'] }, [], []],
  [
    { skinType: 'dry', skinConcerns: ['concern_sensitive_skin'] },
    ['Replenish_lipid_pool', 'Soothes_and_calms_skin'],
    ['Antioxidant_not_vitamin_C'],
  ],
  [
    { skinType: 'oily', skinConcerns: ['concern_mild_acne'] },
    ['Regulates_Sebum_production', 'Pore_unclogging'],
    ['Exfoliates_outer_skin_layer', 'Antiinflammatory_acne'],
  ],
  [
    { skinType: 'oily', skinConcerns: ['concern_pores'] },
    ['Regulates_Sebum_production', 'Pore_unclogging'],
    ['Exfoliates_outer_skin_layer'],
  ],
])('splits the goals of %j', (profile, mustHave, niceToHave) => {
  expect(categorizeGoals(profile)).toEqual({
    must_have_goals_results: mustHave,
    nice_to_have_goals_results: niceToHave,
  });
});
