import { stepsOf } from './firstSteps';
import { streakLevelOf } from './streakLevels';
import { weatherMappers, type WeatherParameter } from './weatherMappers';
import { adviceOf, countAlerts, levelsOf, placeNameOf, type WeatherReport } from './weatherReport';

const levels: [WeatherParameter, [value: number, level: string, color: string][]][] = [
  [
    'uv',
    [
      [2.9, 'low', 'green'],
      [3, 'moderate', 'yellow'],
      [6, 'high', 'orange'],
      [8, 'veryHigh', 'red'],
      [11, 'extreme', 'red'],
    ],
  ],
  [
    'aqi',
    [
      [1, 'good', 'green'],
      [5, 'veryUnhealthy', 'red'],
      [6, 'hazardous', 'red'],
      [0, 'hazardous', 'red'],
    ],
  ],
  [
    'humidity',
    [
      [29, 'low', 'yellow'],
      [30, 'moderate', 'green'],
      [60, 'high', 'yellow'],
    ],
  ],
  [
    'temperature',
    [
      [9.9, 'cold', 'yellow'],
      [10, 'mild', 'green'],
      [28, 'warmToHot', 'yellow'],
    ],
  ],
  [
    'wind',
    [
      [19, 'low', 'green'],
      [20, 'moderate', 'yellow'],
      [40, 'high', 'red'],
    ],
  ],
];

test.each(levels)('the levels of %s begin where they should', (parameter, steps) => {
  const found = steps.map(([value]) => weatherMappers[parameter](value));
  expect(found.map(({ title, color }) => [title, color])).toEqual(
    steps.map(([, level, color]) => [`${parameter}.${level}.title`, color]),
  );
});

test('at night the sun is no subject, though it still counts as an alert', () => {
  const current = {
    uv: 7,
    humidity: 45,
    temp_c: 15,
    wind_kph: 50,
    is_day: 0,
    last_updated: '2027-03-01 21:00',
  };
  const report: WeatherReport = {
    parameters: levelsOf(current as never),
    is_day: 0,
    full_output: { location: { name: 'Valencia' } },
  };
  expect(countAlerts(report)).toBe(2);
  expect(adviceOf(report).map(({ parameter }) => parameter)).toEqual(['humidity', 'temperature', 'wind']);
  expect(adviceOf({ ...report, is_day: 1 })[0]?.parameter).toBe('uv');
  expect(placeNameOf(report)).toBe('Valencia');
});

test.each([
  [0, '🆕'],
  [7, '🆕'],
  [8, '👀'],
  [31, '✨'],
  [180, '🌸'],
  [365, '🌟'],
  [366, '💎'],
])('a streak of %d days shows %s', (streak, emoji) => {
  expect(streakLevelOf(streak).emoji).toBe(emoji);
});

test("the first steps are ticked off by the user's own data", () => {
  const newcomer = {
    skinType: null,
    name: 'Ada',
    dob: null,
    gender: null,
    user_group: null,
    initial_shelf_size: null,
    lifestyleChoices: [],
    routine: null,
  };
  const done = (user: object, progress = {}) =>
    stepsOf(
      { ...newcomer, ...user },
      { isFirstWeek: true, hasSeenNews: false, shelfCount: 0, ...progress },
    ).flatMap(({ step, isCompleted }) => (isCompleted ? step : []));
  const personal = {
    dob: '1990-01-01',
    gender: 'female',
    user_group: 'explorer',
    lifestyleChoices: ['vegan'],
  };
  expect(done({})).toEqual([]);
  expect(done({ skinType: 'dry', routine: 4 })).toEqual(['skinQuiz', 'routine']);
  expect(done(personal)).toEqual([]);
  expect(done({ ...personal, initial_shelf_size: 0 })).toEqual(['personalize', 'shelf']);
  expect(done({}, { shelfCount: 9 })).toEqual([]);
  expect(done({}, { shelfCount: 10 })).toEqual(['shelf']);
  expect(done({}, { isFirstWeek: false, hasSeenNews: true })).toEqual(['whatsNew']);
});
