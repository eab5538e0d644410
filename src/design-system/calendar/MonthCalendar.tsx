import dayjs, { type Dayjs } from 'dayjs';
import { memo } from 'react';

import { Button } from '../kit/Button';
import { disabledInPlace } from '../kit/disabledInPlace';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { MonthGrid, type MonthGridProps } from './MonthGrid';

interface TurnProps {
  icon: 'chev_left' | 'chev_right';
  to: Dayjs;
  isOff?: boolean;
  onPress: (month: string) => void;
}

/** An arrow button, labelled with the month that it leads to, so that it needs no translated text. */
const Turn = ({ icon, to, isOff, onPress }: TurnProps) => (
  <Button
    ghost
    icon={icon}
    iconColor={isOff ? '$iconDisabled' : '$iconPrimary'}
    aria-label={to.format('MMMM YYYY')}
    {...disabledInPlace(isOff)}
    onPress={() => onPress(to.format('YYYY-MM'))}
  />
);

type MonthCalendarProps = MonthGridProps & Required<Pick<MonthGridProps, 'onMonthChange'>>;

/** One month at a time, with arrows to the months before and after it. Its owner decides which month shows. */
export const MonthCalendar = memo(function MonthCalendar(grid: MonthCalendarProps) {
  const { month, latest, onMonthChange } = grid;
  const first = dayjs(`${month}-01`);
  return (
    <View gap="xs">
      <View row centerV>
        <Turn icon="chev_left" to={first.subtract(1, 'month')} onPress={onMonthChange} />
        <Text flex center capitalize type="text70BO" color="$textNeutral" heading={2} aria-live="polite">
          {first.format('MMMM YYYY')}
        </Text>
        <Turn
          icon="chev_right"
          to={first.add(1, 'month')}
          isOff={month >= latest.slice(0, 7)}
          onPress={onMonthChange}
        />
      </View>
      <MonthGrid {...grid} />
    </View>
  );
});
