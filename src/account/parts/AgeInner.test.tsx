import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';

import { loadUIAssets } from '@/assets/loadUIAssets';

import { userDetails } from '../userDetails';
import { AgeInner } from '../AgeInner';

beforeAll(loadUIAssets);

const yearsAgo = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');

const tooOld = /unlikely/;
const tooYoung = /can't be born in the future/;

it('accepts ages from 1 to 99, names what is wrong with others, and saves the last accepted date', async () => {
  const saved = jest.fn().mockResolvedValue(true);
  userDetails.setState({ age: null, dob: null, setSingleDetail: saved });
  const close = jest.fn();
  render(<AgeInner onClose={close} />);
  const pick = (date: string) =>
    fireEvent.change(screen.getByLabelText('Date of birth'), { target: { value: date } });

  pick(yearsAgo(0));
  expect(screen.getByText(tooYoung)).toBeTruthy();
  pick(yearsAgo(99));
  expect(screen.queryByText(tooYoung)).toBeNull();
  expect(screen.getByText(/You are 99 years old/)).toBeTruthy();
  pick(yearsAgo(100));
  expect(screen.getByText(tooOld)).toBeTruthy();

  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(saved).toHaveBeenCalledWith({ age: 99, dob: yearsAgo(99) }));
  expect(close).toHaveBeenCalledTimes(1);
});

it('writes nothing when the date is the stored one', () => {
  const saved = jest.fn();
  userDetails.setState({ age: 30, dob: yearsAgo(30), setSingleDetail: saved });
  render(<AgeInner />);
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(saved).not.toHaveBeenCalled();
});
