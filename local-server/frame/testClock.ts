/** The server's clock. It can be set and runs on from there. */
export interface TestClock {
  now(): number;
  set(milliseconds: number): void;
  reset(): void;
}

export function createTestClock(): TestClock {
  let ahead = 0;
  return {
    now: () => Date.now() + ahead,
    set: (milliseconds) => {
      ahead = milliseconds - Date.now();
    },
    reset: () => {
      ahead = 0;
    },
  };
}
