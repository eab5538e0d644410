import dayjs from 'dayjs';
import { useMemo, useState } from 'react';

import { useToday } from '@/platform/clock/useToday';

import type { DayDot } from '../../calendar/CalendarDay';
import { MonthCalendar } from '../../calendar/MonthCalendar';
import { MonthGrid } from '../../calendar/MonthGrid';
import { Card } from '../../kit/Card';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const kinds: DayDot[] = [
  { key: 'photos', color: '$iconSuccessLight', label: 'Photos' },
  { key: 'moods', color: '$iconMajor', label: 'Emotions' },
  { key: 'ratings', color: '$iconDefault', label: 'Skin ratings' },
  { key: 'products', color: '$iconPrimary', label: 'Products' },
  { key: 'notes', color: '$iconGeneral', label: 'Notes' },
];

function CalendarPage() {
  const today = useToday();
  const [selected, setSelected] = useState(today);
  const [month, setMonth] = useState(today.slice(0, 7));
  const dots = useMemo(() => {
    const lastDays = Array.from({ length: 300 }, (_, ago) => dayjs(today).subtract(ago, 'day'));
    return Object.fromEntries(lastDays.map((day, ago) => [day.format('YYYY-MM-DD'), kinds.slice(ago % 6)]));
  }, [today]);
  const choose = (date: string) => {
    setSelected(date);
    setMonth(date.slice(0, 7));
  };
  return (
    <>
      <Example name="One month at a time">
        <Card paddingH="sm" paddingV="xs">
          <MonthCalendar
            hasNeighbours
            month={month}
            selected={selected}
            today={today}
            latest={dayjs(today).add(35, 'day').format('YYYY-MM-DD')}
            dots={dots}
            onDayPress={choose}
            onMonthChange={setMonth}
          />
        </Card>
      </Example>
      <Example name="A month by itself">
        <Card paddingH="sm">
          <MonthGrid
            month={today.slice(0, 7)}
            selected={selected}
            today={today}
            latest={today}
            ink="$textDefault"
            onDayPress={choose}
          />
        </Card>
      </Example>
    </>
  );
}

export const calendar: GalleryPage = { title: 'Calendar', Examples: CalendarPage };
