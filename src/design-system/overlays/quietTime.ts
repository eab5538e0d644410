import { useEffect } from 'react';
import { create } from 'zustand';

const quietScreens = create<number>(() => 0);

/** A message that opens while the browser is still going back would be closed by that. */
const wayBack = 1000;

/** Until the screen is left, no message comes that the user didn't ask for: hands may be wet. */
export function useQuietTime(): void {
  useEffect(() => {
    quietScreens.setState((count) => count + 1);
    return () => {
      setTimeout(() => quietScreens.setState((count) => count - 1), wayBack);
    };
  }, []);
}

/** Whether messages that can wait are to wait. */
export const useIsQuietTime = () => quietScreens((count) => count > 0);
