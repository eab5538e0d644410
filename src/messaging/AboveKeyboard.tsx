import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';

import { KeyboardAvoider } from '@/design-system/kit/KeyboardAvoider';

interface AboveKeyboardProps {
  /** The navigator's header floats over it. */
  isUnderHeader?: boolean;
  children: ReactNode;
}

/** A screen on which one writes at the bottom. */
export function AboveKeyboard({ isUnderHeader, children }: AboveKeyboardProps) {
  const headerHeight = useHeaderHeight();
  return <KeyboardAvoider top={isUnderHeader ? 0 : headerHeight}>{children}</KeyboardAvoider>;
}
