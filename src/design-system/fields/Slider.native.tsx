import NativeSlider from '@react-native-community/slider';

import { useColor } from '../colors/colorMode';
import type { SliderProps } from './Slider';

export function Slider({
  color = '$backgroundPrimaryHeavy',
  thumbColor,
  'aria-label': label,
  ...slider
}: SliderProps) {
  const paint = useColor();
  return (
    <NativeSlider
      {...slider}
      accessibilityLabel={label}
      minimumTrackTintColor={thumbColor ? 'transparent' : paint(color)}
      maximumTrackTintColor={thumbColor ? 'transparent' : paint('$backgroundNeutralMedium')}
      thumbTintColor={thumbColor ?? paint(color)}
      style={{ height: 44, width: '100%' }}
    />
  );
}
