/** The processor time of a function in milliseconds. Unlike the time that passes, it is the same on a busy machine. */
export function processorTime(run: () => unknown): number {
  const start = process.cpuUsage();
  run();
  return process.cpuUsage(start).user / 1000;
}
