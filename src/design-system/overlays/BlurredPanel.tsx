import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { View } from '../kit/View';

export interface BlurredPanelProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const blurred = { backdropFilter: 'blur(14px)' } as object;

/** Controls that lie over a photo, which shows through out of focus. */
export const BlurredPanel = ({ style, children }: BlurredPanelProps) => (
  <View hidden bg="$overlayImage" style={[blurred, style]}>
    {children}
  </View>
);
