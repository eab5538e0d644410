import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** An iPhone lays screens that open as sheets over all that the root draws. */
export const AboveScreens = ({ children }: { children: ReactNode }) => (
  // A screen reader still reaches the screen below.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
