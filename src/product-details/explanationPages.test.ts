import { explanationPages } from './explanationPages';

const sources = {
  skinConcerns: ['concern_redness', 'concern_pores', 'concern_eczema'],
  skinType: 'dry',
  explainedConcerns: ['concern_eczema', 'concern_redness', 'concern_wrinkles'],
  exclusionConcerns: ['concern_eczema'],
  scores: { concern_redness: 0.58, dry: 0.853, efficiency: null, base_score: 0 },
};

test.each([
  ['skinConcerns', ['concern_redness 58%', 'concern_pores 0%']],
  ['skinConcernsOther', ['concern_redness 58%', 'concern_wrinkles 0%']],
  ['skinType', ['dry 85.3%']],
  ['base', ['efficiency 0%', 'base_score ']],
  ['routineGoals', []],
])('the pages of %s', (group, pages) => {
  expect(explanationPages(group, sources).map(({ dKey, score }) => `${dKey} ${score}`)).toEqual(pages);
});
