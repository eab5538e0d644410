import { withoutName } from './withoutName';

test.each([
  ["When's your birthday, ?", "When's your birthday?"],
  ['Great to meet you, !', 'Great to meet you!'],
  [", what's your biological sex?", "What's your biological sex?"],
  [', ¿cuál es tu sexo biológico?', '¿Cuál es tu sexo biológico?'],
  ['Have a great day,', 'Have a great day'],
  ['Welcome, friends, to Velora!', 'Welcome, friends, to Velora!'],
])('%s', (sentence, expected) => {
  expect(withoutName(sentence)).toBe(expected);
});
