import { t } from '@/language/t';

import { type ProductUsageGuide, generateProductUsageGuide } from './usageGuide';
import { resultsTimeframe, usageSections } from './usageSections';

const sectionsOf = (sub_group: string, usage: Parameters<typeof generateProductUsageGuide>[0] = {}) =>
  Object.fromEntries(
    usageSections(generateProductUsageGuide(usage, { sub_group }, t), t).map(({ key, value, emoji }) => [
      key,
      `${emoji} ${value}`,
    ]),
  );

test.each([
  [
    'peeling exfoliator',
    {
      whenToUse: '☀️ AM/PM',
      frequency: '🗓️ Apply once every 3 days',
      routinePlacement: '💎 Exfoliation step',
    },
  ],
  ['serum', { frequency: '🔁 2x day', afterApplication: '⏱️ 0 min', results: '⏳ Varies' }],
  ['sun protection', { whenToUse: '☀️ AM', frequency: '🔁 1x day', howToApply: '🥄 Teaspoon amount' }],
])('the short answers for a %s', (sub_group, answers) => {
  expect(sectionsOf(sub_group)).toMatchObject(answers);
});

test('a few times a week is no part of a day, and what is rinsed off needs no wait', () => {
  const lowestFrequencyData = [
    { ingredient_name: 'Retinol', usage_frequency: 'Rarely', usageFrequencyPerWeek: 3 },
  ];
  expect(sectionsOf('serum', { lowestFrequencyData }).frequency).toBe('🗓️ 3x week');
  expect(sectionsOf('gel cleanser')).not.toHaveProperty('afterApplication');
  expect(sectionsOf('shampoo')).not.toHaveProperty('routinePlacement');
  expect(sectionsOf('shampoo').howToApply).toBe('👉 Apply as directed on the product packaging.');
});

const calming = 'Soothes_and_calms_skin';
const firming = 'Stimulates_collagen';

test.each([
  [null, null, 'Results vary based on skin type and consistency of use.'],
  [2, 2, 'You should start noticing improvements in Skin Soothing in about 2 weeks.'],
  [
    0.5,
    12,
    'You should start noticing improvements in Skin Soothing within days, with more noticeable results for Skin Firming in about 12 weeks of consistent use.',
  ],
  [1.2, null, 'You should start noticing improvements in Skin Soothing in about a week.'],
  [null, 4, 'You should start noticing improvements in Skin Firming in about 4 weeks of consistent use.'],
])('results after %p to %p weeks', (minTimeInWeeks, maxTimeInWeeks, sentence) => {
  const results: ProductUsageGuide['results'] = {
    is_sunscreen: false,
    fastestResult: { goal: calming, timeInWeeks: minTimeInWeeks ?? 0 },
    longestResult: { goal: firming, timeInWeeks: maxTimeInWeeks ?? 0 },
    minTimeInWeeks,
    maxTimeInWeeks,
  };
  expect(resultsTimeframe(results, t)).toBe(sentence);
  expect(resultsTimeframe({ ...results, is_sunscreen: true }, t)).toBe(
    `UV filters provide immediate protection once applied. ${sentence}`,
  );
});
