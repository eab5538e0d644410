import { act, fireEvent, render, screen } from '@testing-library/react';

import { loadUIAssets } from '@/assets/loadUIAssets';

import { AlertHost } from '../overlays/AlertHost';
import { createSimpleAlertFn } from './createSimpleAlertFn';
import { DeleteButton } from './DeleteButton';

beforeAll(loadUIAssets);

const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

it('deletes only after the second yes', async () => {
  const remove = jest.fn();
  render(
    <>
      <DeleteButton deleteFn={remove} />
      <AlertHost />
    </>,
  );
  await press('Delete Photo');
  expect(screen.getByText('Are you sure you want to delete this photo?')).toBeTruthy();
  await press('Cancel');
  expect(remove).not.toHaveBeenCalled();
  await act(() => new Promise((resolve) => setTimeout(resolve, 110)));
  await press('Delete Photo');
  await press('Delete');
  expect(remove).toHaveBeenCalledTimes(1);
});

it('takes the words for its buttons from the text, and the usual ones where it has none', async () => {
  const run = jest.fn();
  render(<AlertHost />);
  act(() => createSimpleAlertFn('shelfAnalyzer.results.askToAdd', run));
  await press('Continue');
  expect(run).toHaveBeenCalledTimes(1);
});
