import { createHash } from 'node:crypto';

import { meaningsOf, wordsIn } from './meanings';
import type { Example } from './questions';

export type Guess = readonly [label: string, likelihood: number];

/** What a word means says more than its letters, and so does what two words mean together. */
const weights = { letters: 1.5, neighbours: 1.5, meaning: 3, pair: 3 };

const runLength = 4;

/** All runs of four letters: "pimples", "pimpel" and "pimple-free" share some. Short words are one run. */
function lettersOf(word: string): string[] {
  const whole = `<${word}>`;
  const runs = Math.max(1, whole.length - runLength + 1);
  return Array.from({ length: runs }, (_, at) => whole.slice(at, at + runLength));
}

function traitsOf(text: string): Map<string, number> {
  const words = wordsIn(text);
  const meanings = [...new Set(words.flatMap(meaningsOf))].toSorted();
  return new Map([
    // The bias: a trait of every text, so that one with nothing known gets the commonest label.
    ['', weights.letters],
    ...words.flatMap(lettersOf).map((letters) => [letters, weights.letters] as const),
    // "I want to die" and "I want to try" are alike but for their neighbours.
    ...words.slice(1).map((word, at) => [`${words[at]} ${word}`, weights.neighbours] as const),
    ...meanings.map((meaning) => [`@${meaning}`, weights.meaning] as const),
    ...meanings.flatMap((one, at) =>
      meanings.slice(at + 1).map((other) => [`${one}+${other}`, weights.pair] as const),
    ),
  ]);
}

/** Little words alone, as in "and for the evening?", would otherwise weigh as much as a whole complaint. */
const leastLength = 20;

const [rounds, firstStep] = [3, 4];

/** Smaller errors teach nothing and would cost most of the time. */
const slight = 0.003;

/**
 * Examples are shuffled, since neighbours in the list are alike. Each is placed by the hash of its text, so that a new
 * example leaves the order of all others, and with it what is already understood.
 */
const placeOf = ([text]: Example) => createHash('sha1').update(text).digest().readUInt32BE();

/** What was learned, as plain data that a worker thread can send. */
export interface Learned {
  labels: string[];
  traits: string[];
  /** Inverse document frequency of each trait: what is rare counts more. */
  rarities: Float64Array;
  rarityOfUnknown: number;
  /** The learned weights: for each trait one per label. */
  votes: Float32Array;
}

function openJudge({ labels, traits: names, rarities, rarityOfUnknown, votes }: Learned) {
  const places = new Map(names.map((trait, at) => [trait, at]));
  const unknown = -1;
  return {
    /** Normalizes the weights: long texts count no more than short ones, and a mostly unknown one says little. */
    weigh(traits: Map<string, number>) {
      const weighed = [...traits].map(([trait, weight]) => {
        const place = places.get(trait) ?? unknown;
        return { place, weight: weight * (rarities[place] ?? rarityOfUnknown) };
      });
      const length = Math.hypot(leastLength, ...weighed.map(({ weight }) => weight));
      return weighed
        .filter(({ place }) => place !== unknown)
        .map(({ place, weight }) => ({ start: place * labels.length, weight: weight / length }));
    },
    judge(traits: readonly { start: number; weight: number }[]): Float64Array {
      const sums = new Float64Array(labels.length);
      for (const { start, weight } of traits) {
        for (let label = 0; label < sums.length; label += 1) sums[label]! += votes[start + label]! * weight;
      }
      const highest = Math.max(...sums);
      const powers = sums.map((sum) => Math.exp(sum - highest));
      const total = powers.reduce((one, other) => one + other);
      return powers.map((power) => power / total);
    },
  };
}

/** Learns from examples which label a text deserves (a logistic regression). The same examples always teach the same. */
export function learn(examples: readonly Example[]): Learned {
  const labels = [...new Set(examples.map(([, label]) => label))];
  const all = examples.map(([text]) => traitsOf(text));
  const counts = new Map<string, number>();
  for (const traits of all)
    for (const trait of traits.keys()) counts.set(trait, (counts.get(trait) ?? 0) + 1);
  // A trait of a single example says nothing about other texts.
  const known = [...counts].filter(([, count]) => count > 1);
  const learned: Learned = {
    labels,
    traits: known.map(([trait]) => trait),
    rarities: Float64Array.from(known, ([, count]) => Math.log(1 + examples.length / count)),
    rarityOfUnknown: Math.log(1 + examples.length),
    votes: new Float32Array(known.length * labels.length),
  };
  const { votes } = learned;
  const { weigh, judge } = openJudge(learned);
  const lessons = all
    .map((traits, at) => ({
      traits: weigh(traits),
      label: labels.indexOf(examples[at]![1]),
      place: placeOf(examples[at]!),
    }))
    .toSorted((one, other) => one.place - other.place);
  for (let round = 0; round < rounds; round += 1) {
    const step = firstStep / (1 + round / 10);
    for (const { traits, label: right } of lessons) {
      const errors = judge(traits);
      errors[right]! -= 1;
      const wrong = [...errors.keys()].filter((label) => Math.abs(errors[label]!) > slight);
      for (const { start, weight } of traits) {
        for (const label of wrong) votes[start + label]! -= step * errors[label]! * weight;
      }
    }
  }
  return learned;
}

/** Makes guesses about texts from what was learned, the likeliest label first. */
export function guessBy(learned: Learned): (text: string) => Guess[] {
  const { weigh, judge } = openJudge(learned);
  return (text) => {
    const likelihoods = judge(weigh(traitsOf(text)));
    return learned.labels
      .map((label, at) => [label, likelihoods[at]!] as const)
      .toSorted(([, one], [, other]) => other - one);
  };
}

/** The likeliest of what several texts may mean. */
export const likeliest = (guesses: readonly Guess[]): Guess =>
  guesses.reduce((one, other) => (other[1] > one[1] ? other : one), ['', 0]);

/** Each label's highest likelihood in a text's sentences and their fragments, which count half: they lack their context. */
export function highestIn(
  sentences: readonly string[],
  fragments: readonly string[],
  judge: (passage: string) => readonly Guess[],
): ReadonlyMap<string, number> {
  const highest = new Map<string, number>();
  const read = (passages: readonly string[], weight: number) => {
    for (const [label, likelihood] of passages.flatMap(judge)) {
      highest.set(label, Math.max(highest.get(label) ?? 0, likelihood * weight));
    }
  };
  read(sentences, 1);
  read(fragments, 0.5);
  return highest;
}
