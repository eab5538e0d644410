import { guessBy, learn } from './learn';
import { examplesOf, people } from './questions';

test('what is understood stays so when something unrelated is learned', () => {
  const examples = examplesOf(people);
  const before = guessBy(learn(examples));
  const after = guessBy(learn([...examples, ['where is my parcel', 'nobody']]));
  for (const text of ['tengo 14 y granos', 'on the pill since may', 'my nephew wants a peel']) {
    const [label, likelihood] = before(text)[0]!;
    expect(new Map(after(text)).get(label)).toBeCloseTo(likelihood, 1);
  }
});
