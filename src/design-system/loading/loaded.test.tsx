import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { loadUIAssets } from '@/assets/loadUIAssets';
import { queryClient } from '@/server-access/queryClient';
import { together } from '@/server-access/reading';

import { Loaded } from './Loaded';
import { useRefresh } from './useRefresh';

/** What the server answers to each request for a name; a missing answer is a failure. */
let answers: Record<string, string[] | undefined> = {};
const answerFor = async (name: string) => {
  const answer = answers[name];
  if (!answer) throw new Error(`No ${name}`);
  return answer;
};

const useNames = (name: string) => useQuery({ queryKey: ['names', name], queryFn: () => answerFor(name) });

const show = (content: ReactNode) =>
  render(<QueryClientProvider client={queryClient}>{content}</QueryClientProvider>);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const retryButtons = () => screen.queryAllByRole('button', { name: 'Try again' });

beforeAll(loadUIAssets);
beforeEach(() => {
  answers = {};
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterEach(() => {
  cleanup();
  queryClient.clear();
  jest.useRealTimers();
});

function Names({ of }: { of: string }) {
  const names = useNames(of);
  return (
    <Loaded query={names} skeleton={<Text>…</Text>} empty={<Text>no {of}</Text>}>
      {(all) => <Text>{all.join()}</Text>}
    </Loaded>
  );
}

test('a failure is told at once, and one press brings back all that is missing', async () => {
  answers = { shops: [] };
  show(['brands', 'lists', 'shops'].map((of) => <Names key={of} of={of} />));
  expect(screen.getAllByRole('progressbar', { name: 'Loading...' })).toHaveLength(3);
  await pass(10);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByText('no shops')).not.toBeNull();
  expect(retryButtons()).toHaveLength(2);
  answers = { brands: ['Mira'], lists: ['shelf'] };
  fireEvent.click(retryButtons()[0]!);
  await pass(10);
  expect(screen.queryByText('Mira')).not.toBeNull();
  expect(screen.queryByText('shelf')).not.toBeNull();
});

test('what was there stays when a later request fails, and comes by itself when an earlier one did', async () => {
  show(<Names of="brands" />);
  await pass(10);
  expect(retryButtons()).toHaveLength(1);
  answers = { brands: ['Mira'] };
  await pass(5000);
  expect(screen.queryByText('Mira')).not.toBeNull();
  answers = {};
  act(() => void queryClient.invalidateQueries());
  await pass(30_000);
  expect(screen.queryByText('Mira')).not.toBeNull();
  expect(retryButtons()).toHaveLength(0);
});

test('several queries are there together, and tell when news of them fail', async () => {
  function Both() {
    const both = together(useNames('brands'), useNames('lists'));
    const { hasFailed, onRefresh } = useRefresh(both);
    return (
      <>
        <Text onPress={onRefresh}>{hasFailed ? 'no news' : 'refresh'}</Text>
        <Loaded query={both}>{([brands, lists]) => <Text>{[...brands, ...lists].join()}</Text>}</Loaded>
      </>
    );
  }
  answers = { brands: ['Mira'] };
  show(<Both />);
  await pass(10);
  expect(screen.queryByText(/Mira/)).toBeNull();
  answers = { brands: ['Mira'], lists: ['shelf'] };
  fireEvent.click(retryButtons()[0]!);
  await pass(10);
  expect(screen.queryByText('Mira,shelf')).not.toBeNull();
  answers = { brands: ['Mira'] };
  fireEvent.click(screen.getByText('refresh'));
  await pass(10);
  expect(screen.queryByText('no news')).not.toBeNull();
  expect(screen.queryByText('Mira,shelf')).not.toBeNull();
});
