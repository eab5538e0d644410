const mostFailures = 10;
const rememberedMilliseconds = 5 * 60 * 1000;

/** Rate limit for failed sign-ins per address, against guessing of passwords. */
export function createAttemptLimit(now: () => number) {
  const failures = new Map<string, number[]>();
  const recent = (email: string) =>
    (failures.get(email) ?? []).filter((at) => Math.abs(now() - at) < rememberedMilliseconds);
  return {
    isOver: (email: string) => recent(email).length >= mostFailures,
    count: (email: string) => void failures.set(email, [...recent(email), now()]),
    forget: (email: string) => void failures.delete(email),
  };
}
