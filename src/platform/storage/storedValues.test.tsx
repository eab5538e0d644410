import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { storage } from './storage';
import { readStoredObject, useStoredObject, useStoredString } from './storedValues';

function Shown() {
  const [theme] = useStoredString('app.theme');
  const [answers] = useStoredObject<string[]>('quiz.answers');
  return <Text>{`${theme} ${answers?.length}`}</Text>;
}

test('readers follow their own entries, and an unreadable one counts as missing with one word about it', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  storage.set('quiz.answers', '["a","b"]');
  render(<Shown />);
  expect(screen.getByText('undefined 2')).toBeTruthy();

  act(() => {
    storage.set('app.theme', 'dark');
    storage.set('quiz.answers', '["a",');
  });
  expect(screen.getByText('dark undefined')).toBeTruthy();
  expect([readStoredObject('quiz.answers'), readStoredObject('nothing')]).toEqual([undefined, undefined]);
  expect(warn).toHaveBeenCalledTimes(1);
});
