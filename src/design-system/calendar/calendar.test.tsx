import '@/language/momentLocale';

import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { MonthCalendar } from './MonthCalendar';
import { weeksOf } from './weeksOf';

afterEach(cleanup);

test.each([
  ['2026-03', '2026-02-23', '2026-04-05'],
  ['2027-02', '2027-02-01', '2027-02-28'],
  ['2026-11', '2026-10-26', '2026-12-06'],
])('the weeks of %s run from Monday %s to Sunday %s', (month, first, last) => {
  const days = weeksOf(month).flat();
  expect([days[0], days.at(-1)]).toEqual([first, last]);
  expect(new Set(days).size).toBe(days.length);
});

function Calendar({ onDayPress }: { onDayPress: (date: string) => void }) {
  const [month, setMonth] = useState('2026-03');
  return (
    <MonthCalendar
      month={month}
      selected="2026-03-02"
      today="2026-03-10"
      latest="2026-03-12"
      dots={{ '2026-02-28': [{ key: 'notes', color: '$iconGeneral', label: 'Notes' }] }}
      onDayPress={onDayPress}
      onMonthChange={setMonth}
    />
  );
}

test('arrow keys lead into the month before, and no day after the latest can be reached', () => {
  const onDayPress = jest.fn();
  render(<Calendar onDayPress={onDayPress} />);
  const press = (key: string) => fireEvent.keyDown(document.activeElement!, { key });

  act(() => screen.getByRole('button', { name: 'March 2, 2026' }).focus());
  press('ArrowLeft');
  press('ArrowLeft');
  expect(document.activeElement?.getAttribute('aria-label')).toBe('February 28, 2026, Notes');
  fireEvent.click(document.activeElement!);
  expect(onDayPress).toHaveBeenLastCalledWith('2026-02-28');

  press('ArrowDown');
  press('ArrowDown');
  expect(document.activeElement?.getAttribute('aria-label')).toBe('March 7, 2026');
  expect(screen.getByRole('button', { name: 'March 13, 2026' }).getAttribute('aria-disabled')).toBe('true');
  expect(screen.getByRole('button', { name: 'April 2026' }).getAttribute('aria-disabled')).toBe('true');
});
