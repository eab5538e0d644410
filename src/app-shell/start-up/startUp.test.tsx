import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';

import { useKitMode } from '@/design-system/colors/colorMode';
import { storage } from '@/platform/storage/storage';

import { ErrorBoundary } from './ErrorBoundary';
import { ThemeInStep } from './ThemeInStep';

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${useKitMode()} ${count}`}</Text>;
}

test('a change of theme repaints the app and leaves the screens as they were', () => {
  render(
    <>
      <ThemeInStep />
      <Counter />
    </>,
  );
  fireEvent.click(screen.getByText('light 0'));
  act(() => storage.set('app.theme', 'dark'));
  expect(screen.getByText('dark 1')).toBeTruthy();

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
