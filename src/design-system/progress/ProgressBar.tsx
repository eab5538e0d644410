import type { GroundToken } from '../colors/colorTable';
import { View } from '../kit/View';

interface ProgressBarProps {
  /** How far it is filled, in per cent. */
  value: number;
  height?: number;
  color?: GroundToken;
  track?: GroundToken;
}

/** A share, drawn as a bar beside its figure. */
export const ProgressBar = ({
  value,
  height = 4,
  color = '$iconSuccessLight',
  track = '$backgroundNeutralMedium',
}: ProgressBarProps) => (
  <View hidden aria-hidden br="br100" bg={track} style={{ height }}>
    <View br="br100" bg={color} style={{ height, width: `${Math.min(Math.max(value, 0), 100)}%` }} />
  </View>
);
