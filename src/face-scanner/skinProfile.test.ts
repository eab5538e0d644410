import { readAnalysis } from './faceAnalysis';
import { readComparison } from './faceComparison';
import { pregnancyNote, splitStep } from './firstSteps';
import { goalWeeks } from './goalWeeks';
import { shownProfile, type SkinProfileData } from './shownProfile';

const user: SkinProfileData = {
  skin_type: 'oily',
  concerns: ['concern_pores'],
  dimensions: { skinType: 'oily', dimension_texture: 'mostly smooth' },
};
const scan = readAnalysis({
  nose: '',
  eyes: 'Pat, never rub',
  // Not in the order in which texts are shown: a database doesn't keep the order of keys.
  overall: 'A **calm** face',
  all_concerns: { concern_redness: 1, concern_pores: 3, concern_dullness: 3, concern_wrinkles: 'sure' },
  skin_type: ['dry', 'A guess'],
  top_concerns: ['concern_pores'],
})!;

test('an analysis is read whichever way it is kept, and nothing is made up for one that failed', () => {
  expect(scan).toEqual({
    skinType: 'dry',
    isTypeFromProfile: false,
    confidence: { concern_redness: 1, concern_pores: 3, concern_dullness: 3 },
    concerns: ['concern_pores', 'concern_dullness', 'concern_redness'],
    texts: [
      ['overall', 'A **calm** face'],
      ['eyes', 'Pat, never rub'],
    ],
  });
  expect(readAnalysis({ skin_type: 'dry' })).toMatchObject({ skinType: 'dry', concerns: [], texts: [] });
  expect(readAnalysis({ skin_type: 'missing' })?.skinType).toBeUndefined();
  for (const output of ['error', null, undefined, []]) expect(readAnalysis(output)).toBeUndefined();
});

test('each page shows the skin as it is known there, and says from where', () => {
  const quiz = { skin_type: null, concerns: [], dimensions: { texture: 'smooth' } };
  const likeScan = { ...user, skin_type: 'dry', concerns: scan.concerns.toReversed() };
  const pages = [
    { user, quiz, scan, prefersProfile: true },
    { user, prefersProfile: true },
    { user, scan, prefersProfile: true },
    { user, scan, prefersProfile: false },
    { user: likeScan, scan, prefersProfile: true },
    { user, scan: { ...scan, skinType: undefined }, isScanAlone: true, prefersProfile: true },
    { user, scan: { ...scan, isTypeFromProfile: true }, isScanAlone: true, prefersProfile: true },
  ].map(shownProfile);
  expect(
    pages.map(({ source, skinTypeSource, skinType, concerns, isAdapted }) => [
      source,
      skinTypeSource,
      skinType,
      concerns.length,
      isAdapted,
    ]),
  ).toEqual([
    ['quiz', 'profile', 'oily', 0, true],
    ['profile', 'profile', 'oily', 1, false],
    ['profile', 'profile', 'oily', 1, true],
    ['scan', 'scan', 'dry', 3, true],
    ['scan', 'scan', 'dry', 3, false],
    ['scan', 'profile', null, 3, true],
    ['scan', 'profile', 'dry', 3, true],
  ]);
  expect(pages[3]?.dimensions).toMatchObject({ skinType: 'dry', dimension_texture: 'mostly smooth' });
});

test('goals stand in the week in which they show, the most important first', () => {
  const { primaryGoalKeys, supportingGoalKeys } = shownProfile({
    user: { skin_type: 'oily', concerns: ['concern_mild_acne'], dimensions: {} },
    prefersProfile: true,
  });
  expect(goalWeeks([...primaryGoalKeys, ...supportingGoalKeys])).toEqual([
    { week: 1, goals: ['Exfoliates_outer_skin_layer'] },
    { week: 2, goals: ['Pore_unclogging'] },
    { week: 4, goals: ['Regulates_Sebum_production'] },
    { week: 12, goals: ['Antiinflammatory_acne'] },
  ]);
});

test('the product words of a first step search for this concern; those that it has no search for are left out', () => {
  const wordsOf = (step: string, concern: string) => splitStep(step, concern).map(({ text }) => text);
  const step = 'Introduce btn_lactic_acid or btn_mandelic_acid, not btn_squalane_oil';
  expect(wordsOf(step, 'concern_whiteheads')).toEqual([
    'Introduce ',
    'btn_lactic_acid',
    ' or ',
    'btn_mandelic_acid',
    ', not ',
  ]);
  expect(splitStep('btn_sunscreen', 'concern_dark_circles')).toEqual([
    {
      text: 'btn_sunscreen',
      search: expect.objectContaining({
        filters: expect.objectContaining({ targetConcerns: ['concern_dark_circles'] }),
      }),
    },
  ]);
});

test.each([
  ['Use a btn_retinol_serum 2 nights a week', 'concern_wrinkles', 'notInPregnancy'],
  ['Apply a btn_salicylic_acid_serum', 'concern_blackheads', 'askInPregnancy'],
  ['Switch to a btn_purifying_cleanser', 'concern_mild_acne', 'askInPregnancy'],
  ['Introduce btn_lactic_acid', 'concern_whiteheads', undefined],
])('in pregnancy, "%s" for %s has the note %s', (step, concern, note) =>
  expect(pregnancyNote(splitStep(step, concern))).toBe(note),
);

test('a comparison tells what stayed, went and came, also when its record lacks the first concerns', () => {
  const output = { overall_change: 'Calmer', all_concerns: { concern_redness: 2, concern_dullness: 1 } };
  const before = { concern_pores: 3, concern_redness: 1 };
  const expected = { kept: ['concern_redness'], gone: ['concern_pores'], found: ['concern_dullness'] };
  const inputs = [
    { first_all_concerns: before },
    { first_scan_results: JSON.stringify({ all_concerns: before }), first_urls: ['a', null] },
  ];
  for (const input of inputs) expect(readComparison({ input, output })).toMatchObject(expected);
  for (const input of [undefined, { first_scan_results: '{' }, { first_scan_results: 'null' }]) {
    expect(readComparison({ input, output })).toMatchObject({ kept: [], gone: [] });
  }
  expect(readComparison({ input: inputs[0], output: 'error' })).toBeUndefined();
});
