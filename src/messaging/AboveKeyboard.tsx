import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';

import { KeyboardAvoider } from '@/design-system/kit/KeyboardAvoider';

interface AboveKeyboardProps {
  /** Whether the navigator's header floats over the screen. */
  isUnderHeader?: boolean;
  children: ReactNode;
}

/** Keeps a text box at the bottom of a screen above the keyboard. */
export function AboveKeyboard({ isUnderHeader, children }: AboveKeyboardProps) {
  const headerHeight = useHeaderHeight();
  return <KeyboardAvoider top={isUnderHeader ? 0 : headerHeight}>{children}</KeyboardAvoider>;
}
