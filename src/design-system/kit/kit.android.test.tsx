import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';

import { setColorMode } from '../colors/colorMode';
import { Button } from './Button';
import { Text } from './Text';
import { textWidth } from './textSize';
import { TouchableOpacity } from './TouchableOpacity';
import { TextField } from '../fields/TextField';

it('repaints in the other mode on a phone, where styles hold plain colours, and keeps what was typed', () => {
  render(
    <>
      <Text color="$textPrimary">Hello</Text>
      <TextField label="Name" />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Name'), 'Ana');
  const color = () => StyleSheet.flatten(screen.getByText('Hello').props.style).color;
  expect(color()).toBe('#4f46e5');
  act(() => setColorMode('dark'));
  expect(color()).toBe('#a5b4fc');
  expect(screen.getByDisplayValue('Ana')).toBeTruthy();
});

it('tells a screen reader what a button does and whether it can be pressed', () => {
  const press = jest.fn();
  render(<Button label="Save" busy onPress={press} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }));
  expect(press).not.toHaveBeenCalled();
});

it('tells a screen reader what is chosen', () => {
  render(
    <>
      <TouchableOpacity aria-pressed aria-label="Oily" onPress={jest.fn()} />
      <TouchableOpacity aria-pressed={false} aria-label="Dry" onPress={jest.fn()} />
    </>,
  );
  screen.getByRole('button', { name: 'Oily', selected: true });
  screen.getByRole('button', { name: 'Dry', selected: false });
});

it('gives texts that the phone enlarges more lines and wider boxes', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(
    <>
      <Text numberOfLines={1}>A name</Text>
      <Text numberOfLines={1} keepsLines>
        A cell
      </Text>
    </>,
  );
  expect(screen.getByText('A name').props.numberOfLines).toBeGreaterThan(2);
  expect(screen.getByText('A cell').props.numberOfLines).toBe(1);
  expect(textWidth(80)).toBe(160);
  jest.restoreAllMocks();
});
