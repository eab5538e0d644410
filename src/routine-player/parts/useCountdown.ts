import { useCallback, useEffect, useState } from 'react';

/** Counts down to 0, a second each, and only once. */
export function useCountdown(initialCount = 3) {
  const [count, setCount] = useState<number>();
  useEffect(() => {
    if (!count) return undefined;
    const step = setTimeout(() => setCount(count - 1), 1000);
    return () => clearTimeout(step);
  }, [count]);
  return {
    /** The seconds to show while the countdown runs. */
    value: count || undefined,
    isRunning: Boolean(count),
    isDone: count === 0,
    start: useCallback(() => setCount((running) => running ?? initialCount), [initialCount]),
  };
}
