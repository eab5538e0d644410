/** A product score as a number. The server's null counts as 0; what is missing or no number stays unknown. */
export function scoreValue(score: unknown): number | undefined {
  if (score === null) return 0;
  return typeof score === 'number' && Number.isFinite(score) ? score : undefined;
}
