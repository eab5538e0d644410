import dayjs from 'dayjs';
import type { Ref } from 'react';
import { StyleSheet, type View as NativeView } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

export interface DayDot {
  key: string;
  color: ColorToken;
  /** What the dot says to somebody who doesn't see it. */
  label: string;
}

interface CalendarDayProps {
  date: string;
  dots?: readonly DayDot[];
  ink: ColorToken;
  isSelected: boolean;
  isToday: boolean;
  /** Stands in a neighbouring month. */
  isNeighbour: boolean;
  /** The one day of the month that the Tab key reaches; arrows lead on from there. */
  isEntry: boolean;
  /** Without it the day can't be chosen. */
  onPress?: () => void;
  ref?: Ref<NativeView>;
}

function inkOf({ ink, isSelected, isToday, isNeighbour, onPress }: CalendarDayProps): ColorToken {
  if (!onPress) return '$textDisabled';
  if (isSelected) return '$textGeneral';
  if (isToday) return '$textSuccess';
  return isNeighbour ? '$textNeutral' : ink;
}

export function CalendarDay(props: CalendarDayProps) {
  const { date, dots = [], isSelected, isToday, isNeighbour, isEntry, onPress, ref } = props;
  const day = dayjs(date);
  const ground = isSelected ? '$backgroundPrimaryMedium' : undefined;
  return (
    <TouchableOpacity
      ref={ref}
      flex
      centerH
      role="button"
      aria-label={[day.format('LL'), ...dots.map(({ label }) => label)].join(', ')}
      aria-pressed={isSelected}
      aria-current={isToday ? 'date' : undefined}
      aria-disabled={!onPress || undefined}
      disabled={!onPress}
      tabIndex={isEntry ? 0 : -1}
      onPress={onPress}
      style={styles.day}
    >
      <View center br="br100" bg={ground} style={styles.disc}>
        <Text
          type={isSelected ? 'text70BO' : isToday ? 'text70M' : 'text70R'}
          color={inkOf(props)}
          on={ground}
        >
          {day.date()}
        </Text>
      </View>
      <View row aria-hidden style={[styles.dots, isNeighbour && styles.faded]}>
        {dots.map(({ key, color }) => (
          <View key={key} br="br100" bg={color} style={styles.dot} />
        ))}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  day: { minHeight: 48, paddingTop: 2 },
  disc: { width: 34, height: 34 },
  dots: { gap: 2, marginTop: 2 },
  faded: { opacity: 0.5 },
  dot: { width: 6, height: 6 },
});
