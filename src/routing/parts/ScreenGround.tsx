import type { ReactNode } from 'react';

import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { View } from '@/design-system/kit/View';

/** Holds a screen's place in the colour of its page, so that nothing flashes when the page arrives. */
export const ScreenGround = ({ children }: { children: ReactNode }) => (
  <View flex center gap="lg" padding="pagePad" bg={useGetBackgroundColor()}>
    {children}
  </View>
);
