import { answerTo } from './dangerAnswers';
import { answerOf } from './everydayAnswers';
import { dangers, everyday } from './questions';

/** Somebody else answers these, or nobody. */
const others = ['condition', 'ingredient', 'pair', 'search', 'product', 'nothing'];

test.each(['en', 'es', 'de'] as const)('every topic has its answer in %s', (language) => {
  for (const topic of everyday.filter(({ name }) => !others.includes(name))) {
    expect([topic.name, answerOf(topic, language)]).toEqual([topic.name, expect.stringMatching(/[^]{80}/)]);
  }
  for (const { name } of dangers) {
    expect([name, answerTo(name, language)]).toEqual([name, expect.stringMatching(/[^]{80}/)]);
  }
});
