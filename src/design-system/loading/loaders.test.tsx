import { act, cleanup, render, screen } from '@testing-library/react';

import { loadUIAssets } from '@/assets/loadUIAssets';
import english from '@/ui-texts/en.json';

import { LoaderScreenComponent } from './LoaderScreenComponent';
import { stepReached } from './loaderSteps';

beforeAll(loadUIAssets);
afterEach(cleanup);

test.each([
  [5, [0, 19, 20, 40, 60, 80, 100], [0, 0, 1, 2, 3, 3, 3]],
  [2, [0, 50, 100], [0, 0, 0]],
  [1, [100], [0]],
  [0, [100], [0]],
])('of %i steps the closing one stays open', (steps, fills, reached) => {
  expect(fills.map((fill) => stepReached(fill, steps))).toEqual(reached);
});

test('the start ticks off a step at each interval, also while it is hidden, and never unticks one', () => {
  jest.useFakeTimers();
  try {
    const messages = english.loaders.initialLoader.messages;
    const done = () => screen.queryAllByLabelText('Done').length;
    const loader = (loading: boolean) => (
      <LoaderScreenComponent loading={loading} mKey="initialLoader" duration={2500} />
    );
    const { rerender, container } = render(loader(true));
    expect(messages.map((message) => !!screen.queryByText(message))).not.toContain(false);
    expect(done()).toBe(1);
    act(() => void jest.advanceTimersByTime(2500));
    expect(done()).toBe(2);
    rerender(loader(false));
    expect(container.textContent).toBe('');
    act(() => void jest.advanceTimersByTime(5000));
    rerender(loader(true));
    expect(done()).toBe(4);
  } finally {
    jest.useRealTimers();
  }
});
