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

test('a full device loses nothing while the app runs, and brings no old value back at the next start', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  storage.set('jwt', 'of yesterday');
  const full = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('No room', 'QuotaExceededError');
  });
  expect(storage.set('jwt', 'of today')).toBe(false);
  storage.set('user_id', 7);
  storage.set('routes.first24h', false);
  expect([storage.getString('jwt'), storage.getNumber('user_id')]).toEqual(['of today', 7]);
  expect([storage.getBoolean('routes.first24h'), storage.contains('routes.first24h')]).toEqual([false, true]);
  expect(localStorage.getItem('velora\\jwt')).toBeNull();

  full.mockRestore();
  expect(storage.set('jwt', 'of today')).toBe(true);
  expect(localStorage.getItem('velora\\jwt')).toBe('of today');
  expect(storage.getAllKeys().filter((key) => key === 'jwt')).toHaveLength(1);
});

test('what another window changes shows here', () => {
  render(<Shown />);
  act(() => {
    localStorage.setItem('velora\\app.theme', 'light');
    window.dispatchEvent(new StorageEvent('storage', { key: 'velora\\app.theme' }));
  });
  expect(screen.getByText(/^light/)).toBeTruthy();
});
