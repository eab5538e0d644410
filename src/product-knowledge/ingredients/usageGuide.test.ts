import { t } from '@/language/t';

import { generateProductUsageGuide } from './usageGuide';

const guide = (
  usage: Parameters<typeof generateProductUsageGuide>[0],
  sub_group?: string,
  must_have_goals_satisfaction?: string[],
) => generateProductUsageGuide(usage, { sub_group, must_have_goals_satisfaction }, t);

it('has safe words for a product that nothing is known of', () => {
  expect(guide({})).toEqual({
    timeOfDay: { morning: true, evening: true, recommendation: 'Can be used morning and/or evening.' },
    frequency: { timesPerWeek: 14, recommendation: 'Apply 2 times daily' },
    application: {
      waitingTime: 0,
      waitingTimeText: 'You can proceed with the next steps right away.',
      steps: 'Apply as directed on the product packaging.',
      isWashOff: false,
      amountKey: 'builder.explanation.amounts.drops',
      amountEmoji: '💧',
    },
    results: {
      is_sunscreen: false,
      fastestResult: null,
      longestResult: null,
      minTimeInWeeks: null,
      maxTimeInWeeks: null,
    },
    routine: { currentCategory: '' },
  });
});

it.each([
  ['serum', 14, 'Apply twice daily (morning and evening)'],
  ['oil cleanser', 7, 'Apply once daily in the evening'],
  ['night cream', 7, 'Apply once daily in the evening'],
  ['foundation', 7, 'Apply once daily in the morning'],
  ['peeling exfoliator', null, 'Apply once every 3 days'],
  ['scrub', null, 'Apply once a week'],
  ['sheet mask', null, 'Apply once every 3 weeks'],
  ['treatment mask', null, 'Apply as needed'],
  ['shampoo', null, 'Apply as needed'],
  ['perfume', null, 'Apply as needed'],
])('never advises a %s more often than its step is used', (sub_group, timesPerWeek, recommendation) => {
  expect(guide({}, sub_group).frequency).toEqual({ timesPerWeek, recommendation });
});

it('takes how often from the ingredient that allows the least, in its own words where no table has them', () => {
  const lowestFrequencyData = [
    { ingredient_name: 'Retinol', usage_frequency: 'Twice a week. Not more.', usageFrequencyPerWeek: 2 },
  ];
  expect(guide({ lowestFrequencyData }, 'peeling exfoliator').frequency).toEqual({
    timesPerWeek: 2,
    recommendation: 'Twice a week. Not more.',
  });
});

it.each([
  ['peeling exfoliator', 14, null, 'Apply once every 3 days'],
  ['peeling exfoliator', 3, null, 'Apply once every 3 days'],
  ['clay and mud mask', 3, null, 'Apply once every 2 weeks'],
  ['treatment mask', 3, null, 'Apply as needed'],
  ['scrub', 2, null, 'Apply once a week'],
  ['sheet mask', 7, null, 'Apply once every 3 weeks'],
  ['oil cleanser', 14, 7, 'Apply once daily in the evening'],
  ['gel cleanser', 3, 7, 'Apply once daily in the evening'],
  ['sun protection', 3, 7, t('routineGoals.comments.fallback_daily')],
  ['day cream spf', 3, 7, t('routineGoals.comments.fallback_daily')],
  ['serum', 3, 3, 'As it suits you'],
])(
  'keeps a %s to its own rhythm where an ingredient allows %d times a week',
  (sub_group, allowed, timesPerWeek, recommendation) => {
    const lowestFrequencyData = [
      {
        ingredient_name: 'Sodium Hyaluronate',
        usage_frequency: 'As it suits you',
        usageFrequencyPerWeek: allowed,
      },
    ];
    expect(guide({ lowestFrequencyData }, sub_group).frequency).toEqual({ timesPerWeek, recommendation });
  },
);

it.each([
  [3, false, 'Use only in the evening. Because of the sun.'],
  [2, false, 'Better to use in the evening. Because of the sun.'],
  [1, true, 'Can be used morning and evening. Because of the sun.'],
])('with an ingredient that argues %d against the morning', (am_number, morning, recommendation) => {
  const highestAmNumberData = [{ ingredient_name: 'Retinol', am_number, am_comment: 'Because of the sun.' }];
  expect(guide({ highestAmNumberData }, 'serum').timeOfDay).toEqual({
    morning,
    evening: true,
    recommendation,
  });
  expect(guide({ highestAmNumberData }, 'sun protection').timeOfDay).toEqual({
    morning: true,
    evening: false,
    recommendation: 'Use only in the morning.',
  });
});

it.each(['serum', 'body cream'])('keeps a %s that is for the evening out of the morning', (sub_group) => {
  const highestAmNumberData = [{ ingredient_name: 'Retinol', am_number: 3, am_comment: 'Not in the sun.' }];
  expect(guide({ highestAmNumberData }, sub_group).frequency).toEqual({
    timesPerWeek: 7,
    recommendation: 'Apply once daily in the evening',
  });
});

it.each([
  ['gel cleanser', 3, 1, 'PM', 'Better to use in the evening. Sun.', 'Apply once daily in the evening'],
  ['oil cleanser', 14, 0, 'PM', 'Use in the evening before sleep.', 'Apply once daily in the evening'],
  ['serum', 7, 2, 'PM', 'Better to use in the evening. Sun.', 'As it suits you'],
  ['serum', 7, 1, 'AM/PM', 'Can be used morning and evening. Sun.', 'As it suits you'],
  ['sheet mask', 14, 0, 'AM/PM', 'Can be used morning and/or evening.', 'Apply once every 3 weeks'],
])(
  'says the same of when and how often: a %s for %d times a week, with %d against the morning',
  (sub_group, usageFrequencyPerWeek, am_number, halves, when, often) => {
    const ingredient_name = 'Salicylic Acid';
    const { timeOfDay, frequency } = guide(
      {
        lowestFrequencyData: [{ ingredient_name, usage_frequency: 'As it suits you', usageFrequencyPerWeek }],
        highestAmNumberData: am_number ? [{ ingredient_name, am_number, am_comment: 'Sun.' }] : [],
      },
      sub_group,
    );
    const told = [timeOfDay.morning && 'AM', timeOfDay.evening && 'PM'].filter(Boolean).join('/');
    expect([told, timeOfDay.recommendation, frequency.recommendation]).toEqual([halves, when, often]);
  },
);

it('keeps vitamin C for the morning, unless something with it is better in the evening', () => {
  const lowestFrequencyData = [
    {
      ingredient_name: 'Ascorbic Acid',
      usage_frequency: 'Apply once a day in the morning',
      usageFrequencyPerWeek: 7,
    },
  ];
  const highestAmNumberData = [{ ingredient_name: 'Kojic Acid', am_number: 2, am_comment: 'Sun.' }];
  expect(guide({ lowestFrequencyData }, 'serum')).toMatchObject({
    timeOfDay: { morning: true, evening: false },
    frequency: { timesPerWeek: 7, recommendation: 'Apply once a day in the morning' },
  });
  expect(guide({ lowestFrequencyData, highestAmNumberData }, 'serum')).toMatchObject({
    timeOfDay: { morning: false, evening: true },
    frequency: { timesPerWeek: 7, recommendation: 'Apply once daily in the evening' },
  });
});

it.each(['cleansing wipes', 'cleansing bar', 'concealer'])('counts no peas of a %s', (sub_group) =>
  expect(guide({}, sub_group).application).toMatchObject({
    steps: 'Apply as directed on the product packaging.',
    amountKey: null,
  }),
);

it('tells how long to wait, how much to take and where it belongs', () => {
  const highestWaitingTimeData = [
    { ingredient_name: 'Retinol', waiting_time: 'A while', waitingTimeMinutes: 20 },
  ];
  expect(guide({ highestWaitingTimeData }, 'clay and mud mask')).toMatchObject({
    application: {
      waitingTime: 20,
      waitingTimeText: 'For optimal results, wait 20 minutes before proceeding to the next step.',
      isWashOff: true,
      amountKey: 'builder.explanation.amounts.cherry_size',
      amountEmoji: '🍒',
    },
    routine: { currentCategory: 'masks_packs' },
  });
});

describe('results', () => {
  const expectationTime = {
    'Ascorbic Acid': { Antioxidant: 4, Stimulates_collagen: 12 },
    Retinol: { Stimulates_collagen: 8, Controls_melanin: 0 },
  };

  it('span all effects, each by its soonest ingredient', () => {
    expect(guide({ expectationTime }, 'serum').results).toEqual({
      is_sunscreen: false,
      fastestResult: { goal: 'Antioxidant', timeInWeeks: 4 },
      longestResult: { goal: 'Stimulates_collagen', timeInWeeks: 8 },
      minTimeInWeeks: 4,
      maxTimeInWeeks: 12,
    });
  });

  it('keep to the goals that are asked for', () => {
    const antioxidant = { goal: 'Antioxidant', timeInWeeks: 4 };
    expect(guide({ expectationTime }, 'sun protection', ['Antioxidant']).results).toEqual({
      is_sunscreen: true,
      fastestResult: antioxidant,
      longestResult: antioxidant,
      minTimeInWeeks: 4,
      maxTimeInWeeks: 4,
    });
  });
});
