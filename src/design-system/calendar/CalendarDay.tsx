import { memo, type Ref } from 'react';
import { StyleSheet, type View as NativeView } from 'react-native';

import type { ColorToken, GroundToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

export interface DayDot {
  key: string;
  color: GroundToken;
  /** What a screen reader says for the dot. */
  label: string;
}

interface CalendarDayProps {
  date: string;
  /** The date in words, in the language of the moment. */
  name: string;
  dots?: readonly DayDot[];
  ink: ColorToken;
  isSelected: boolean;
  isToday: boolean;
  /** Whether the day belongs to the month before or after the shown one. */
  isNeighbour: boolean;
  /** Whether the Tab key reaches this day, the only one of its month; arrows lead on from there. */
  isEntry: boolean;
  /** Chooses the day; missing where it can't be chosen. */
  onPress?: (date: string) => void;
  ref?: Ref<NativeView>;
}

function inkOf({ ink, isSelected, isToday, isNeighbour, onPress }: CalendarDayProps): ColorToken {
  if (!onPress) return '$textDisabled';
  if (isSelected) return '$textGeneral';
  if (isToday) return '$textSuccess';
  return isNeighbour ? '$textNeutral' : ink;
}

/** Memoised apart from the day: turning to another month changes the dates, but often not the dots. */
const DayDots = memo(function DayDots({ dots }: { dots: readonly DayDot[] }) {
  return dots.map(({ key, color }) => <View key={key} br="br100" bg={color} style={styles.dot} />);
});

const noDots: readonly DayDot[] = [];

/** Memoised: a month re-renders only the days that have changed. */
export const CalendarDay = memo(function CalendarDay(props: CalendarDayProps) {
  const { date, name, dots = noDots, isSelected, isToday, isNeighbour, isEntry, onPress, ref } = props;
  const ground = isSelected ? '$backgroundPrimaryMedium' : undefined;
  return (
    <TouchableOpacity
      ref={ref}
      flex
      centerH
      role="button"
      aria-label={[name, ...dots.map(({ label }) => label)].join(', ')}
      aria-pressed={isSelected}
      aria-current={isToday ? 'date' : undefined}
      aria-disabled={!onPress || undefined}
      disabled={!onPress}
      tabIndex={isEntry ? 0 : -1}
      onPress={onPress && (() => onPress(date))}
      style={styles.day}
    >
      <Text
        center
        type={isSelected ? 'text70BO' : isToday ? 'text70M' : 'text70R'}
        color={inkOf(props)}
        bg={ground}
        br="br100"
        style={styles.disc}
      >
        {Number(date.slice(-2))}
      </Text>
      <View row aria-hidden style={[styles.dots, isNeighbour && styles.faded]}>
        <DayDots dots={dots} />
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  day: { minHeight: 48, paddingTop: 2 },
  // Two digits in a large text need more room than the round ground has.
  disc: { minWidth: 34, height: 34, lineHeight: 34, overflow: 'hidden' },
  dots: { gap: 2, marginTop: 2 },
  faded: { opacity: 0.5 },
  dot: { width: 6, height: 6 },
});
