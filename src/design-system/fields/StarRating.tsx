import { useRef } from 'react';
import type { View as NativeView } from 'react-native';

import { formatNumber } from '@/language/numbers';

import { Icon } from '../kit/Icon';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

export interface StarRatingProps {
  /** The rating from 0 to 5, in half stars. */
  value: number;
  size: number;
  /** Called with a new rating; without it the stars can't be pressed. */
  onChange?: (value: number) => void;
  /** What is rated, for screen readers; a rating that nobody can change may do without it. */
  'aria-label'?: string;
}

const stars = [1, 2, 3, 4, 5];
const least = 0.5;
const most = stars.length;

/** The rating after a press on an arrow key, Home or End, as in any radio group; undefined for other keys. */
function afterKey(key: string, value: number): number | undefined {
  if (key === 'Home') return least;
  if (key === 'End') return most;
  const step = { ArrowLeft: -0.5, ArrowDown: -0.5, ArrowRight: 0.5, ArrowUp: 0.5 }[key];
  return step && Math.min(most, Math.max(least, value + step));
}

/** Five stars in half steps, to read or to give. */
export function StarRating({ value, size, onChange, 'aria-label': label }: StarRatingProps) {
  const given = Math.min(most, Math.max(0, Math.round(value * 2) / 2));
  const halves = useRef(new Map<number, NativeView | null>());
  const row = stars.map((star) => (
    <View key={star} center style={{ width: size, height: size }}>
      <Star share={Math.min(Math.max(given - star + 1, 0), 1)} size={size * 0.86} />
      {onChange && (
        <View row fill>
          {[star - 0.5, star].map((half) => (
            <TouchableOpacity
              key={half}
              ref={(element) => void halves.current.set(half, element)}
              flex
              role="radio"
              aria-checked={half === given}
              aria-label={`${formatNumber(half)}/5`}
              // Roving tab index: the Tab key reaches one star, and the arrow keys lead on from there.
              tabIndex={half === (given || least) ? 0 : -1}
              onPress={() => onChange(half)}
            />
          ))}
        </View>
      )}
    </View>
  ));
  if (!onChange) {
    return (
      <View row role="img" aria-label={[label, `${formatNumber(given)}/5`].filter(Boolean).join(': ')}>
        {row}
      </View>
    );
  }
  const changeByKey = (event: { key: string; preventDefault: () => void }) => {
    const next = afterKey(event.key, given);
    if (next === undefined) return;
    event.preventDefault();
    onChange(next);
    halves.current.get(next)?.focus();
  };
  return (
    <View row role="radiogroup" aria-label={label} {...({ onKeyDown: changeByKey } as object)}>
      {row}
    </View>
  );
}

/** An empty star, with a share of a full one over it. */
function Star({ share, size }: { share: number; size: number }) {
  return (
    <View style={{ width: size, height: size }}>
      <Icon group="icons.filled" name="star" size={size} color="$backgroundNeutralMedium" />
      <View fill hidden style={{ width: size * share }}>
        <Icon group="icons.filled" name="star" size={size} color="amber50" />
      </View>
    </View>
  );
}
