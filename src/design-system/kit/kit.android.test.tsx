import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { setColorMode } from '../colors/colorMode';
import { Button } from './Button';
import { Text } from './Text';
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
