import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { View as NativeView } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { CalendarDay, type DayDot } from './CalendarDay';
import { weeksOf } from './weeksOf';

export interface MonthGridProps {
  /** The shown month as "YYYY-MM". */
  month: string;
  /** The chosen day as "YYYY-MM-DD", the format of all days here. */
  selected?: string;
  today: string;
  /** The last day that can be chosen. */
  latest: string;
  /** The dots of each day, by date; a day without dots may be missing. */
  dots?: Record<string, readonly DayDot[]>;
  /** Days of the neighbouring months fill the first and the last week. */
  hasNeighbours?: boolean;
  ink?: ColorToken;
  onDayPress: (date: string) => void;
  /** Called when the arrow keys leave the month; without it they stay within the month. */
  onMonthChange?: (month: string) => void;
}

const daysAside: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

/** One month: the names of the weekdays, then the days week by week, each with its dots. */
export function MonthGrid({
  month,
  selected,
  today,
  latest,
  dots = {},
  hasNeighbours,
  ink = '$textGeneral',
  onDayPress,
  onMonthChange,
}: MonthGridProps) {
  const [reached, setReached] = useState<string>();
  const entry = [reached, selected, today].find((date) => date?.startsWith(month)) ?? `${month}-01`;
  const entryDay = useRef<NativeView>(null);
  const isOnTheWay = useRef(false);
  useEffect(() => {
    if (isOnTheWay.current) entryDay.current?.focus();
    isOnTheWay.current = false;
  });

  const onKeyDown = (event: KeyboardEvent) => {
    const step = daysAside[event.key];
    if (!step) return;
    event.preventDefault();
    const next = dayjs(entry).add(step, 'day').format('YYYY-MM-DD');
    const nextMonth = next.slice(0, 7);
    if (next > latest || (nextMonth !== month && !onMonthChange)) return;
    isOnTheWay.current = true;
    setReached(next);
    if (nextMonth !== month) onMonthChange?.(nextMonth);
  };

  const press = useCallback(
    (date: string) => {
      setReached(date);
      onDayPress(date);
    },
    [onDayPress],
  );

  const weeks = weeksOf(month);
  return (
    <View role="group" aria-label={dayjs(`${month}-01`).format('MMMM YYYY')} {...({ onKeyDown } as object)}>
      <View row aria-hidden paddingB="xs">
        {weeks[0]!.map((date, weekday) => (
          <Text key={weekday} flex center capitalize type="text80R" color="$textNeutral">
            {dayjs(date).format('dd')}
          </Text>
        ))}
      </View>
      {/* Keyed by position: another month updates the cells instead of mounting new ones. */}
      {weeks.map((days, week) => (
        <View key={week} row>
          {days.map((date, weekday) => {
            const isNeighbour = !date.startsWith(month);
            if (isNeighbour && !hasNeighbours) return <View key={weekday} flex />;
            return (
              <CalendarDay
                key={weekday}
                ref={date === entry ? entryDay : undefined}
                date={date}
                name={dayjs(date).format('LL')}
                dots={dots[date]}
                ink={ink}
                isSelected={date === selected}
                isToday={date === today}
                isNeighbour={isNeighbour}
                isEntry={date === entry}
                onPress={date > latest ? undefined : press}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}
