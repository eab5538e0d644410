import { BlurView } from 'expo-blur';

import { useKitMode } from '../colors/colorMode';
import type { BlurredPanelProps } from './BlurredPanel';

export const BlurredPanel = ({ style, children }: BlurredPanelProps) => (
  <BlurView intensity={80} tint={useKitMode()} style={[{ overflow: 'hidden' }, style]}>
    {children}
  </BlurView>
);
