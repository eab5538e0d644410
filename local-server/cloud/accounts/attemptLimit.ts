const mostFailures = 10;
const rememberedMilliseconds = 5 * 60 * 1000;
/** How many addresses are remembered, the latest ones: anybody can make up millions, which would fill the memory. */
const mostAddresses = 100_000;

/** Rate limit for failed sign-ins per address, against guessing of passwords. */
export function createAttemptLimit(now: () => number) {
  const failures = new Map<string, number[]>();
  const recent = (email: string) =>
    (failures.get(email) ?? []).filter((at) => Math.abs(now() - at) < rememberedMilliseconds);
  return {
    isOver: (email: string) => recent(email).length >= mostFailures,
    count(email: string) {
      const times = [...recent(email), now()];
      failures.delete(email);
      failures.set(email, times);
      if (failures.size > mostAddresses) failures.delete(failures.keys().next().value!);
    },
    forget: (email: string) => void failures.delete(email),
  };
}
