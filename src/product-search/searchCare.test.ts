import english from '@/ui-texts/en.json';
import spanish from '@/ui-texts/es.json';

import { adviceFor } from './searchCare';

const adult = { isPregnant: false, isTeenager: false, isBelow15: false };

test.each([
  ['an adult', {}, /Retinoids.*AHA/, /mild exfoliant.*lactic acid/],
  [
    'somebody of 14',
    { isTeenager: true, isBelow15: true },
    /^[^.]*irregular texture[^.]*\.$/,
    /now and then\. Moisturize well\.$/,
  ],
  [
    'skin with rosacea',
    { skinConcerns: ['concern_rosacea'] },
    /^[^.]*irregular texture[^.]*\.$/,
    /now and then\. Moisturize well\.$/,
  ],
])('%s reads of rough skin what is for them', (_, care, ofIrregular, ofMostlySmooth) => {
  const { texture } = english.onboardingResults;
  expect(adviceFor(texture.irregular, { ...adult, ...care })).toMatch(ofIrregular);
  expect(adviceFor(texture['mostly smooth'], { ...adult, ...care })).toMatch(ofMostlySmooth);
});

test('each first step for a concern stands on its own, as the one before it may not be for everybody', () => {
  const steps = [english, spanish].flatMap(({ faceScanner }) =>
    Object.values(faceScanner.concerns).flatMap((concern) => concern.advice_next_steps),
  );
  expect(steps.filter((step) => /^(Follow|Sigue|Then|Luego|Después) /.test(step))).toEqual([]);
});
