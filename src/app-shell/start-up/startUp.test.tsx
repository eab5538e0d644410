import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';

import { currentColorMode } from '@/design-system/colors/colorMode';
import { storage } from '@/platform/storage/storage';

import { ErrorBoundary } from './ErrorBoundary';
import { ThemeProvider, useEffectiveTheme } from './ThemeProvider';

function Counter() {
  const [count, setCount] = useState(0);
  const { effectiveTheme, updateTheme } = useEffectiveTheme();
  return (
    <>
      <Text onPress={() => setCount(count + 1)}>{`${effectiveTheme} ${count}`}</Text>
      <Text onPress={() => updateTheme('dark')}>to dark</Text>
    </>
  );
}

test('a change of theme is kept, repaints the app and leaves the screens as they were', () => {
  render(<Counter />, { wrapper: ThemeProvider });
  fireEvent.click(screen.getByText('light 0'));
  fireEvent.click(screen.getByText('to dark'));
  expect(screen.getByText('dark 1')).toBeTruthy();
  expect([storage.getString('app.theme'), currentColorMode()]).toEqual(['dark', 'dark']);

  act(() => void storage.remove('app.theme'));
  expect(screen.getByText('light 1')).toBeTruthy();
});

test('after a failure nobody caught the app starts again at a press', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  const Fragile = () => {
    if (isBroken) throw new Error('broken');
    return <Text>first screen</Text>;
  };
  render(
    <ErrorBoundary>
      <Fragile />
    </ErrorBoundary>,
  );
  expect(screen.getByText('Something is not right here...')).toBeTruthy();
  isBroken = false;
  fireEvent.click(screen.getByRole('button', { name: 'Press Me' }));
  expect(screen.getByText('first screen')).toBeTruthy();
});
