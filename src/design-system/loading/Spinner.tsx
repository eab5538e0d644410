import type { ColorToken } from '../colors/colorTable';
import { LoaderScreen } from './LoaderScreen';

interface SpinnerProps {
  overlay?: boolean;
  size?: 'small' | 'large';
  color?: ColorToken;
}

export function Spinner({ overlay = false, size = 'small', color = '$textPrimary' }: SpinnerProps) {
  return <LoaderScreen overlay={overlay} size={size} color={color} />;
}
