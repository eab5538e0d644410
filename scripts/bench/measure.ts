/** The median of several results, so that one hiccup of the machine doesn't count. */
export async function middleOf(times: number, sample: () => Promise<number>): Promise<number> {
  const results: number[] = [];
  for (let i = 0; i < times; i++) results.push(await sample());
  return results.sort((a, b) => a - b)[Math.floor(times / 2)]!;
}

/** How many milliseconds it takes. */
export function measure(run: () => unknown, times = 9): Promise<number> {
  return middleOf(times, async () => {
    const start = performance.now();
    await run();
    return performance.now() - start;
  });
}
