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
  let [positive, negative, neutral, questionable] = [0, 0, 0, 0];
  for (const value of values ?? []) {
    if (value > 0) positive++;
    else if (value < -2) negative++;
    else if (value === -2) questionable++;
    else neutral++;
  }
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
