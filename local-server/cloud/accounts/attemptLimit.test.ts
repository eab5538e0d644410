import { createAttemptLimit } from './attemptLimit';

test('of failed sign-ins, those of the latest addresses are remembered', () => {
  const attempts = createAttemptLimit(() => 0);
  for (let time = 0; time < 10; time += 1) attempts.count('ana@velora.example');
  const others = (count: number) => {
    for (let at = 0; at < count; at += 1) attempts.count(`${at}@velora.example`);
  };
  others(99_999);
  expect(attempts.isOver('ana@velora.example')).toBe(true);
  others(100_000);
  expect(attempts.isOver('ana@velora.example')).toBe(false);
});
