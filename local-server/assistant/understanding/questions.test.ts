import { answerOf } from '../everydayAnswers';
import { dangers, everyday } from './questions';

/** Topics without a text of their own, because code answers them, or nothing does. */
const others = [
  'condition',
  'ingredient',
  'pair',
  'search',
  'product-use',
  'product-match',
  'product-inside',
  'nothing',
];

test.each(['en', 'es', 'de'] as const)('every topic has its answer in %s', (language) => {
  for (const topic of everyday.filter(({ name }) => !others.includes(name))) {
    expect([topic.name, answerOf(topic, language)]).toEqual([topic.name, expect.stringMatching(/[^]{80}/)]);
  }
  for (const { name, answers } of dangers) {
    expect([name, answers[language]]).toEqual([name, expect.stringMatching(/[^]{80}/)]);
  }
});
