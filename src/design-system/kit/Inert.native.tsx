import type { ReactNode } from 'react';
import { View } from 'react-native';

export function Inert({ isInert, children }: { isInert: boolean; children: ReactNode }) {
  return (
    <View aria-hidden={isInert} pointerEvents={isInert ? 'none' : 'auto'} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
