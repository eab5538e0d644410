import NativeSlider from '@react-native-community/slider';

import { useColor } from '../colors/colorMode';
import type { SliderProps } from './Slider';

export function Slider({ color = '$backgroundPrimaryHeavy', 'aria-label': label, ...slider }: SliderProps) {
  const paint = useColor();
  return (
    <NativeSlider
      {...slider}
      accessibilityLabel={label}
      minimumTrackTintColor={paint(color)}
      maximumTrackTintColor={paint('$backgroundNeutralMedium')}
      thumbTintColor={paint(color)}
      style={{ height: 44, width: '100%' }}
    />
  );
}
