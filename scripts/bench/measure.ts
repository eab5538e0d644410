/** The middle of several runs in milliseconds, so that one hiccup of the machine doesn't count. */
export async function measure(run: () => unknown, times = 9): Promise<number> {
  const results: number[] = [];
  for (let i = 0; i < times; i++) {
    const start = performance.now();
    await run();
    results.push(performance.now() - start);
  }
  return results.sort((a, b) => a - b)[Math.floor(times / 2)]!;
}
