import english from '@/ui-texts/en.json';

import { adviceFor } from './searchCare';

const adult = { isPregnant: false, isTeenager: false, isBelow15: false };

test.each([
  ['an adult', {}, /Retinoids.*AHA/],
  ['somebody of 14', { isTeenager: true, isBelow15: true }, /^[^.]*irregular texture[^.]*\.$/],
  ['skin with rosacea', { skinConcerns: ['concern_rosacea'] }, /^[^.]*irregular texture[^.]*\.$/],
])('%s reads of rough skin what is for them', (_, care, expected) => {
  expect(adviceFor(english.onboardingResults.texture.irregular, { ...adult, ...care })).toMatch(expected);
});
