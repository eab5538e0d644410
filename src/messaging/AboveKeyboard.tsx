import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { KeyboardAvoider } from '@/design-system/kit/KeyboardAvoider';

interface AboveKeyboardProps {
  /** The navigator's header floats over it. */
  isUnderHeader?: boolean;
  children: ReactNode;
}

/** A screen on which one writes at the bottom. */
export function AboveKeyboard({ isUnderHeader, children }: AboveKeyboardProps) {
  const headerHeight = useHeaderHeight();
  // An iPhone's sheet begins about as far below the window's edge as a header is high.
  const top = isUnderHeader && Platform.OS !== 'ios' ? 0 : headerHeight;
  return <KeyboardAvoider top={top}>{children}</KeyboardAvoider>;
}
