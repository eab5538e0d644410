import { useMemo, type ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useInsets, useWindowInsets, WindowInsets } from './useInsets';

interface InnerInsetsProps {
  /** How far the content lies inside the upper edge of its surroundings, in points; `bottom` for the lower edge. */
  top?: number;
  bottom?: number;
  children: ReactNode;
}

/** Around content that is clear of the system's bars already, so that nothing in it makes room for them again. */
export function InnerInsets({ top = 0, bottom = 0, children }: InnerInsetsProps) {
  const outer = useInsets();
  const insets = useMemo(
    () => ({ ...outer, top: Math.max(0, outer.top - top), bottom: Math.max(0, outer.bottom - bottom) }),
    [outer, top, bottom],
  );
  return (
    <WindowInsets value={useWindowInsets()}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </WindowInsets>
  );
}
