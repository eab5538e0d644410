import { act, cleanup, fireEvent, render, waitFor } from '@testing-library/react';

import { refreshNetworkState } from '@/platform/network/network';
import { missingLink } from '@/platform/pictures/missingLink';

import { Thumbnail } from './Thumbnail';

let isOnline = false;
beforeAll(() => {
  // With real timers the speed of scrolling would depend on the machine.
  jest.useFakeTimers();
  globalThis.fetch = () =>
    isOnline
      ? Promise.resolve({ status: 200 } as Response)
      : Promise.reject(new TypeError('Failed to fetch'));
});
afterEach(cleanup);

const rows = (addresses: string[]) =>
  addresses.map((address) => <Thumbnail key={address} source={address} width={40} />);

test('a row that flies past never asks for its picture; a broken one is replaced until the network is back', async () => {
  const { container, rerender } = render(rows(['https://a/past.png', 'https://a/seen.png']));
  const past = container.querySelector('img')!;
  rerender(rows(['https://a/seen.png', 'content://nowhere']));
  const sources = () =>
    Array.from(container.querySelectorAll('img'), (picture) => picture.getAttribute('src'));
  await waitFor(() => expect(sources()).toEqual(['https://a/seen.png', missingLink]));
  expect(past.getAttribute('src')).toMatch(/^data:/);

  fireEvent.error(container.querySelector('img')!);
  await waitFor(() => expect(sources()).toEqual([missingLink, missingLink]));
  // The placeholder can fail to load, too.
  fireEvent.error(container.querySelector('img')!);
  expect(sources()[0]).toMatch(/^data:/);

  isOnline = true;
  await act(async () => void (await refreshNetworkState()));
  await waitFor(() => expect(sources()).toEqual(['https://a/seen.png', missingLink]));
});

test('no picture is asked for while its list flies past', async () => {
  const { container, rerender } = render(<div />);
  const list = container.firstElementChild!;
  const fly = () => {
    list.scrollTop += 1000;
    fireEvent.scroll(list);
    act(() => jest.advanceTimersByTime(20));
  };
  rerender(<div>{rows(['https://a/first.png'])}</div>);
  fly();
  fly();
  rerender(<div>{rows(['https://a/seen.png'])}</div>);
  for (let frame = 0; frame < 10; frame++) fly();
  const picture = container.querySelector('img')!;
  expect(picture.getAttribute('src')).toMatch(/^data:/);
  await waitFor(() => expect(picture.getAttribute('src')).toBe('https://a/seen.png'));
});
