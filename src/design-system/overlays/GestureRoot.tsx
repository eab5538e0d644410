import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * The ground on which gestures are heard. A browser hears them everywhere: their library, with all that it knows of
 * animation, comes with the first screen that has some.
 */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
);
