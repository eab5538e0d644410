import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * react-native-gesture-handler needs this root on phones alone. In the browser it is a plain view, so that the
 * library isn't part of the first load.
 */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }}>{children}</View>
);
