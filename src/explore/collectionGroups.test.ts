import { collectionGroups, collectionsWithCare } from './collectionGroups';

const nobody = { isPregnant: false, isTeenager: false, isBelow15: false };
const all = collectionGroups.flatMap(({ data }) => data);

it.each([
  ['an adult', nobody, []],
  ['somebody pregnant', { ...nobody, isPregnant: true }, ['retinoid_rookies']],
  [
    'skin with rosacea',
    { ...nobody, skinConcerns: ['concern_rosacea'] },
    ['retinoid_rookies', 'exfoliation_experts'],
  ],
  [
    'somebody of 14',
    { ...nobody, isTeenager: true, isBelow15: true },
    ['glow_booster', 'aging_skin_care', 'retinoid_rookies', 'vitamin_c_boost', 'exfoliation_experts'],
  ],
])('hides from %s what is all about ingredients to stay away from', (_, care, hidden) => {
  const shown = collectionsWithCare(all, care);
  expect(all.filter((key) => !shown.includes(key))).toEqual(hidden);
});
