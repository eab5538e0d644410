import { cleanup, fireEvent, render, waitFor } from '@testing-library/react';

import { missingLink } from '@/server-access/utilities/missingLink';

import { Thumbnail } from './Thumbnail';

afterEach(cleanup);

const rows = (addresses: string[]) =>
  addresses.map((address) => <Thumbnail key={address} source={address} width={40} />);

test('a row that flies past never asks for its picture; a broken picture gives way to the missing one', async () => {
  const { container, rerender } = render(rows(['https://a/past.png', 'https://a/seen.png']));
  const past = container.querySelector('img')!;
  rerender(rows(['https://a/seen.png', 'content://nowhere']));
  const sources = () =>
    Array.from(container.querySelectorAll('img'), (picture) => picture.getAttribute('src'));
  await waitFor(() => expect(sources()).toEqual(['https://a/seen.png', missingLink]));
  expect(past.getAttribute('src')).toBeNull();

  fireEvent.error(container.querySelector('img')!);
  await waitFor(() => expect(sources()).toEqual([missingLink, missingLink]));
});
