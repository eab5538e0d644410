import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** On iOS native modals cover the root view, so toasts need a window of their own. */
export const AboveScreens = ({ children }: { children: ReactNode }) => (
  // A screen reader still reaches the screen below.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
