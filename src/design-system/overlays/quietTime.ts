import { useEffect } from 'react';
import { create } from 'zustand';

const quietScreens = create<number>(() => 0);

/** Until the screen is left, no message comes that the user didn't ask for: hands may be wet. */
export function useQuietTime(): void {
  useEffect(() => {
    quietScreens.setState((count) => count + 1);
    return () => quietScreens.setState((count) => count - 1);
  }, []);
}

/** Whether messages that can wait are to wait. */
export const useIsQuietTime = () => quietScreens((count) => count > 0);
