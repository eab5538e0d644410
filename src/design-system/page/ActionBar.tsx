import type { ReactNode } from 'react';

import { pageWidth } from '@/platform/device/screen';

import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';

/** The main action of a screen, always within reach of the thumb; a second one stands before it, outlined. */
export function ActionBar({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <View
      bg="$backgroundDefaultLight"
      shadow="sh10Top"
      paddingH="pagePad"
      paddingT="lg"
      style={{ paddingBottom: bottom + 12 }}
    >
      <View row wrap selfCenter gap="md" style={{ width: '100%', maxWidth: pageWidth - 24 }}>
        {children}
      </View>
    </View>
  );
}
