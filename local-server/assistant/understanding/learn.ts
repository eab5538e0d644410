import { concernWords } from '../concernWords';
import { meaningsOf, wordsIn } from './meanings';
import type { Example } from './questions';
import { asksFor } from '../reply';

export type Guess = readonly [label: string, likelihood: number];

/** What two words mean together says more than either, and the meaning more than the word. */
const weights = { word: 2, meaning: 3, pair: 3 };

/** What the catalogue has products for is seldom a danger. */
function concernsIn(words: readonly string[]): string[] {
  const text = ` ${words.join(' ')} `;
  const found = Object.keys(concernWords).filter((key) => asksFor({ text }, concernWords[key]!));
  return found.length > 0 ? ['concern', ...found] : [];
}

function traitsOf(text: string): Map<string, number> {
  const words = wordsIn(text);
  const meanings = [...new Set([...words.flatMap(meaningsOf), ...concernsIn(words)])].toSorted();
  return new Map([
    // In every text, so that of a text without any known word the commonest label is guessed.
    ['', weights.word],
    ...words.map((word) => [word, weights.word] as const),
    ...meanings.map((meaning) => [`@${meaning}`, weights.meaning] as const),
    ...meanings.flatMap((one, at) =>
      meanings.slice(at + 1).map((other) => [`${one}+${other}`, weights.pair] as const),
    ),
  ]);
}

const [rounds, firstStep] = [5, 3];

/** Smaller errors teach nothing and would cost most of the time. */
const slight = 0.003;

/** Learns from examples which label a text deserves (a logistic regression). The same examples always teach the same. */
export function learn(examples: readonly Example[]): (text: string) => Guess[] {
  const labels = [...new Set(examples.map(([, label]) => label))];
  const all = examples.map(([text]) => traitsOf(text));
  const counts = new Map<string, number>();
  for (const traits of all)
    for (const trait of traits.keys()) counts.set(trait, (counts.get(trait) ?? 0) + 1);
  const known = new Map(
    [...counts].map(([trait, count], at) => [
      trait,
      // What is rare counts more.
      { rarity: Math.log(1 + examples.length / count), start: at * labels.length },
    ]),
  );
  /** What each trait says for each label, from its `start`. */
  const votes = new Float32Array(known.size * labels.length);

  /** Long texts count no more than short ones. */
  function weigh(traits: Map<string, number>) {
    const weighed = [...traits].flatMap(([trait, weight]) => {
      const one = known.get(trait);
      return one ? [{ start: one.start, weight: weight * one.rarity }] : [];
    });
    const length = Math.hypot(...weighed.map(({ weight }) => weight));
    for (const one of weighed) one.weight /= length;
    return weighed;
  }

  function judge(traits: ReturnType<typeof weigh>): Float64Array {
    const sums = new Float64Array(labels.length);
    for (const { start, weight } of traits) {
      for (let label = 0; label < sums.length; label += 1) sums[label]! += votes[start + label]! * weight;
    }
    const highest = Math.max(...sums);
    const powers = sums.map((sum) => Math.exp(sum - highest));
    const total = powers.reduce((one, other) => one + other);
    return powers.map((power) => power / total);
  }

  const lessons = examples.map(([, label], at) => ({
    traits: weigh(all[at]!),
    label: labels.indexOf(label),
  }));
  for (let round = 0; round < rounds; round += 1) {
    const step = firstStep / (1 + round / 10);
    for (let turn = 0; turn < lessons.length; turn += 1) {
      // Neighbours in the list are alike: big steps through it mix them.
      const { traits, label: right } = lessons[(turn * 7919) % lessons.length]!;
      const errors = judge(traits);
      errors[right]! -= 1;
      for (const [label, error] of errors.entries()) {
        if (Math.abs(error) < slight) continue;
        for (const { start, weight } of traits) votes[start + label]! -= step * error * weight;
      }
    }
  }
  return (text) => {
    const likelihoods = judge(weigh(traitsOf(text)));
    return labels
      .map((label, at) => [label, likelihoods[at]!] as const)
      .toSorted(([, one], [, other]) => other - one);
  };
}

/** The likeliest of what several texts may mean. */
export const likeliest = (guesses: readonly Guess[]): Guess =>
  guesses.reduce((one, other) => (other[1] > one[1] ? other : one), ['', 0]);

/** The likeliest in a text's sentences and in fragments of it, which count half: something else stood around them. */
export const likeliestIn = (
  sentences: readonly string[],
  fragments: readonly string[],
  judge: (passage: string) => Guess,
): Guess =>
  likeliest([
    ...sentences.map(judge),
    ...fragments.map(judge).map(([label, likelihood]) => [label, likelihood / 2] as const),
  ]);
