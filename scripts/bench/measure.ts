/** The median of several results, so that one hiccup of the machine doesn't count. */
export async function middleOf(times: number, sample: () => Promise<number>): Promise<number> {
  const results: number[] = [];
  for (let i = 0; i < times; i++) results.push(await sample());
  return results.sort((a, b) => a - b)[Math.floor(times / 2)]!;
}

/** Three frames of a screen that shows sixty a second, in milliseconds. */
export const threeFrames = 50.15;

/** The shortest of several results, or the first that is short enough: other programs can only lengthen a wait. */
export async function shortestOf(times: number, sample: () => Promise<number>, enough = 0): Promise<number> {
  let shortest = Infinity;
  for (let i = 0; i < times && shortest > enough; i++) shortest = Math.min(shortest, await sample());
  return shortest;
}

/** The median duration of a function, in milliseconds. */
export function measure(run: () => unknown, times = 9): Promise<number> {
  return middleOf(times, async () => {
    const start = performance.now();
    await run();
    return performance.now() - start;
  });
}
