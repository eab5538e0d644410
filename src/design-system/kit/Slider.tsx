import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';

export interface SliderProps {
  value: number;
  onValueChange?: (value: number) => void;
  /** When the finger leaves the slider. */
  onSlidingComplete?: (value: number) => void;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  disabled?: boolean;
  color?: ColorToken;
  'aria-label': string;
}

/** A value between two ends, set with a finger, a mouse or the arrow keys. */
export function Slider({
  value,
  onValueChange,
  onSlidingComplete,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  disabled,
  color = '$backgroundPrimaryHeavy',
  'aria-label': label,
}: SliderProps) {
  const accentColor = useColor()(color);
  const complete = (event: { currentTarget: HTMLInputElement }) =>
    onSlidingComplete?.(event.currentTarget.valueAsNumber);
  return (
    <input
      type="range"
      aria-label={label}
      value={value}
      min={minimumValue}
      max={maximumValue}
      step={step || 'any'}
      disabled={disabled}
      onChange={(event) => onValueChange?.(event.target.valueAsNumber)}
      onPointerUp={complete}
      onKeyUp={complete}
      style={{ accentColor, width: '100%', height: 44, margin: 0, touchAction: 'pan-y' }}
    />
  );
}
