import { act, fireEvent, render, screen } from '@testing-library/react';

import { lazyScreen } from './lazyScreen';

jest.mock('@/platform/web-pages/reloadPage', () => ({ reloadPage: async () => false }));

const Hello = ({ name }: { name: string }) => <p>Hello {name}</p>;

beforeAll(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // The check whether the device is online requests an address, and any answer will do.
  globalThis.fetch = async () => ({ status: 200 }) as Response;
});

test('a screen whose code did not arrive can be asked for again, and stands at once when it is opened next', async () => {
  const load = jest.fn(async () => Hello);
  load.mockRejectedValueOnce(new Error('No network'));
  const Screen = lazyScreen(load);

  const opened = render(<Screen name="Ada" />);
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Hello Ada');
  opened.unmount();

  render(<Screen name="Bea" />);
  expect(screen.getByText('Hello Bea')).toBeTruthy();
});

test('a screen that nobody has seen fail stands as soon as there is a network again', async () => {
  const load = jest.fn(async () => Hello);
  load.mockRejectedValueOnce(new Error('No network'));
  const Screen = lazyScreen(load);
  render(<Screen name="Ada" />);
  await screen.findByRole('button', { name: 'Try again' });
  const say = async (isOnline: boolean) => {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
    fireEvent(window, new Event(isOnline ? 'online' : 'offline'));
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  };
  await say(false);
  expect(load).toHaveBeenCalledTimes(1);
  await say(true);
  await screen.findByText('Hello Ada');
});
