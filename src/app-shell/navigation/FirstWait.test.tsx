import { render, screen, waitFor } from '@testing-library/react';

import { whenIdle } from '@/platform/app-state/whenIdle';
import { splash } from '@/platform/splash/splash';

import { FirstWait } from './FirstWait';

const loader = 'Sprinkling the Velora magic...';
const picture = () => document.getElementById('splash');

beforeEach(() => {
  Object.defineProperty(document, 'fonts', { value: { ready: Promise.resolve() }, configurable: true });
  document.body.innerHTML = '<div id="splash"></div>';
  splash.keep();
});

test('the splash stays until the first screen stands, and what can wait comes after it; later waits have a loader', async () => {
  const task = jest.fn(() => expect(picture()?.style.opacity ?? '0').toBe('0'));
  whenIdle(task);
  const { rerender } = render(<FirstWait isWaiting />);
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(picture()?.style.opacity).toBe('');
  expect(task).not.toHaveBeenCalled();

  rerender(<FirstWait isWaiting={false} />);
  await waitFor(() => expect(task).toHaveReturned());
  await waitFor(() => expect(picture()).toBeNull());
  expect(screen.queryByText(loader)).toBeNull();

  rerender(<FirstWait isWaiting />);
  screen.getByText(loader);
});

test('a long first wait shows what it is for', async () => {
  render(<FirstWait isWaiting />);
  await waitFor(() => expect(picture()).toBeNull());
  screen.getByText(loader);
});
