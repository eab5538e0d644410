export type QualityClass = 'positive' | 'negative' | 'neutral' | 'questionable';

/** Whether an ingredient is good, bad, questionable or neutral, by its number in the catalogue. */
export function qualityClass(value: number | null | undefined): QualityClass {
  if (typeof value !== 'number') return 'neutral';
  if (value > 0) return 'positive';
  if (value < -2) return 'negative';
  return value === -2 ? 'questionable' : 'neutral';
}

type Qualities = [
  positivePercent: number,
  negativePercent: number,
  neutralPercent: number,
  questionablePercent: number,
  positive: number,
  negative: number,
  neutral: number,
  questionable: number,
];

/** How many of a product's ingredients are good, bad, neutral and questionable: shares in per cent, then counts. */
export function quality(values?: readonly number[] | null): Qualities {
  const counts = { positive: 0, negative: 0, neutral: 0, questionable: 0 };
  for (const value of values ?? []) counts[qualityClass(value)]++;
  const { positive, negative, neutral, questionable } = counts;
  const percent = (count: number) => (values?.length ? Math.round((count / values.length) * 1000) / 10 : 0);
  return [
    percent(positive),
    percent(negative),
    percent(neutral),
    percent(questionable),
    positive,
    negative,
    neutral,
    questionable,
  ];
}
