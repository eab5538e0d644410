/** A score of 0 to 1 as a percentage with at most one decimal: 0.58 × 100 is 57.99999999999999 to a computer. */
export const scorePercent = (score: number) => Math.round(score * 1000) / 10;
