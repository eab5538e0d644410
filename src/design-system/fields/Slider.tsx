import { useState } from 'react';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';

export interface SliderProps {
  value: number;
  onValueChange?: (value: number) => void;
  maximumValue?: number;
  step?: number;
  disabled?: boolean;
  color?: ColorToken;
  /** For a slider over a track that the caller draws: only a large thumb is shown, in this colour. */
  thumbColor?: string;
  'aria-label': string;
}

/** A value from 0 up, set with a finger, a mouse or the arrow keys. */
export function Slider({
  value,
  onValueChange,
  maximumValue = 1,
  step = 0,
  disabled,
  color = '$backgroundPrimaryHeavy',
  thumbColor,
  'aria-label': label,
}: SliderProps) {
  const accentColor = useColor()(color);
  const [hasFocus, setFocus] = useState(false);
  const input = (
    <input
      type="range"
      aria-label={label}
      value={value}
      max={maximumValue}
      step={step || 'any'}
      disabled={disabled}
      onChange={(event) => onValueChange?.(event.target.valueAsNumber)}
      onFocus={(event) => setFocus(event.currentTarget.matches(':focus-visible'))}
      onBlur={() => setFocus(false)}
      style={{
        accentColor,
        width: '100%',
        height: 44,
        margin: 0,
        touchAction: 'pan-y',
        // The browser's own, invisible thumb is 16 wide, ours 44: a narrower input puts both at the same place.
        ...(thumbColor && { position: 'absolute', inset: '0 14px', width: 'calc(100% - 28px)', opacity: 0 }),
      }}
    />
  );
  if (!thumbColor) return input;
  return (
    <div style={{ position: 'relative', width: '100%', height: 44 }}>
      <div
        style={{
          position: 'absolute',
          left: `calc(${value / maximumValue} * (100% - 44px))`,
          boxSizing: 'border-box',
          width: 44,
          height: 44,
          borderRadius: 22,
          border: '3px solid white',
          background: thumbColor,
          boxShadow: hasFocus ? `0 0 0 3px ${accentColor}` : '0 2px 8px rgba(23, 23, 23, 0.3)',
        }}
      />
      {input}
    </div>
  );
}
