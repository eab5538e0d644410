import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { loadUIAssets } from '@/assets/loadUIAssets';

import { Text } from '../kit/Text';
import { PageSwiper, type PageSwiperProps } from './PageSwiper';
import type { PagerRoute } from './pagerRoute';

beforeAll(loadUIAssets);
afterEach(cleanup);

const routes: PagerRoute[] = [
  { key: 'one', title: 'save', dimension: 'oiliness', score: 0 },
  { key: 'two', title: 'cancel', dimension: 'sensitivity', score: 7 },
  { key: 'three', title: 'delete', dimension: 'elasticity' },
];

const show = (props: Partial<PageSwiperProps<PagerRoute>>) =>
  act(async () => {
    render(
      <PageSwiper
        routes={routes}
        renderScene={({ route }) => <Text>{`page ${route.key}`}</Text>}
        {...props}
      />,
    );
  });

const selected = () =>
  screen.getAllByRole('tab').findIndex((tab) => tab.getAttribute('aria-selected') === 'true');

const press = (position: number) =>
  act(async () => void fireEvent.click(screen.getAllByRole('tab')[position]!));

test('a pager of its own mind follows its bar and tells the title of each page but the first', async () => {
  const changeTitle = jest.fn();
  await show({ changeTitle });
  expect(selected()).toBe(0);
  expect(changeTitle).not.toHaveBeenCalled();
  await press(1);
  await waitFor(() => expect(selected()).toBe(1));
  expect(changeTitle.mock.calls).toEqual([['cancel']]);
});

test('whoever gives an index, even without a value, decides about the page', async () => {
  const handleIndexChange = jest.fn();
  await show({ index: undefined, handleIndexChange });
  await press(2);
  await waitFor(() => expect(handleIndexChange).toHaveBeenCalledWith(2));
  expect(selected()).toBe(0);
});

test.each([
  [{ barType: 'bottomSheet' }, ['Save', 'Cancel (7)', 'Delete']],
  [{ barType: 'pills', enableSteps: true }, ['oiliness', 'sensitivity', 'elasticity']],
  [{ enableSteps: true, index: 1 }, ['oiliness: Done', 'sensitivity', 'elasticity']],
  [{ barType: 'unheard of' as 'dots' }, ['Page 1 of 3', 'Page 2 of 3', 'Page 3 of 3']],
  [{ barType: 'none' }, []],
] as const)('%j gives the tabs %j', async (bar, names) => {
  await show(bar);
  expect(
    screen.queryAllByRole('tab').map((tab) => tab.getAttribute('aria-label') ?? tab.textContent),
  ).toEqual(names);
});
