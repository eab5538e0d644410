import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { storage } from '@/platform/storage/storage';

import { setColorMode } from '../colors/colorMode';
import { Button } from './Button';
import { Icon } from './Icon';
import { StarRating } from '../fields/StarRating';
import { Text } from './Text';
import { TextField } from '../fields/TextField';
import { View } from './View';

/** The colour behind a CSS variable: in the browser, styles only refer to these variables of the page. */
const painted = (variable: string) => document.documentElement.style.getPropertyValue(variable);

afterEach(() => act(() => setColorMode('light')));

it('repaints everything in the other mode and keeps what was typed', () => {
  render(
    <View bg="$backgroundDefaultLight">
      <Text color="$textPrimary">Hello</Text>
      <TextField label="Name" />
    </View>,
  );
  fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ana' } });
  act(() => setColorMode('dark'));
  expect(painted('--_backgroundDefaultLight')).toBe('#2C3C48');
  expect(painted('--ink__textPrimary_')).toBe('#a5b4fc');
  act(() => setColorMode('light'));
  expect(painted('--_backgroundDefaultLight')).toBe('#FFFFFF');
  expect(screen.getByLabelText<HTMLInputElement>('Name').value).toBe('Ana');
});

/** A tap at `timeStamp`, which a busy app may handle much later. */
function tap(timeStamp: number, pageX = 100) {
  const button = screen.getByRole('button');
  const click = createEvent.click(button, { detail: 1 });
  const values = { timeStamp, pageX, pageY: 50 };
  for (const [name, value] of Object.entries(values)) Object.defineProperty(click, name, { value });
  fireEvent(button, click);
}

it('takes a double tap for one, and quick presses for what they are, however late it gets to them', () => {
  const press = jest.fn();
  render(<Button label="More" onPress={press} />);
  tap(1000);
  tap(1099);
  expect(press).toHaveBeenCalledTimes(1);
  for (const at of [1220, 1440, 1660]) tap(at);
  expect(press).toHaveBeenCalledTimes(4);
});

it('keeps the second tap of a double tap from a button that only then came under the finger', () => {
  const press = jest.fn();
  const page = render(<Button key="first" label="Save" onPress={press} />);
  tap(2000);
  page.rerender(<Button key="second" label="Delete" onPress={press} />);
  tap(2250, 104);
  expect(press).toHaveBeenCalledTimes(1);
  // A tap elsewhere, or later than a double tap would be, is meant for the new button.
  tap(2250, 180);
  tap(2600, 104);
  expect(press).toHaveBeenCalledTimes(3);
});

it('cannot be pressed while it is busy or disabled', () => {
  const press = jest.fn();
  render(
    <>
      <Button label="Busy" busy onPress={press} />
      <Button label="Off" disabled onPress={press} />
    </>,
  );
  for (const name of ['Busy', 'Off']) {
    const button = screen.getByRole('button', { name });
    expect(button.getAttribute('aria-disabled')).toBe('true');
    fireEvent.click(button);
  }
  expect(press).not.toHaveBeenCalled();
});

it('draws an icon of a group that is loaded on demand', async () => {
  const { container } = render(<Icon name="heart" group="icons.filled" aria-label="Saved" />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(screen.getByRole('img', { name: 'Saved' })).toBeTruthy();
  expect(container.querySelector('path')?.getAttribute('d')).toMatch(/^M/);
});

it('puts words in lower case, but not German nouns', () => {
  const { rerender } = render(<Text lowercase>Haut</Text>);
  expect(getComputedStyle(screen.getByText('Haut')).textTransform).toBe('lowercase');
  storage.set('app.language', 'de');
  rerender(<Text lowercase>Haut </Text>);
  expect(getComputedStyle(screen.getByText('Haut')).textTransform).not.toBe('lowercase');
  storage.remove('app.language');
});

it('takes half stars from a press and from the arrow keys', () => {
  function Rating() {
    const [value, setValue] = useState(0);
    return <StarRating aria-label="Rating" size={40} value={value} onChange={setValue} />;
  }
  render(<Rating />);
  const chosen = () => screen.queryByRole('radio', { checked: true })?.getAttribute('aria-label');
  expect(chosen()).toBeUndefined();
  fireEvent.click(screen.getByRole('radio', { name: '4.5/5' }));
  expect(chosen()).toBe('4.5/5');
  const press = (key: string) => fireEvent.keyDown(document.activeElement!, { key });
  act(() => screen.getByRole('radio', { checked: true }).focus());
  press('ArrowRight');
  press('ArrowRight');
  expect([chosen(), document.activeElement?.getAttribute('aria-label')]).toEqual(['5/5', '5/5']);
  press('Home');
  expect(chosen()).toBe('0.5/5');
});

it('rounds an average to the half star that it shows', () => {
  render(<StarRating aria-label="Average" size={20} value={3.4} />);
  expect(screen.getByRole('img', { name: 'Average: 3.5/5' })).toBeTruthy();
});
