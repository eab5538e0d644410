import { HttpError } from '../httpClient';
import { showFailure } from './showFailure';
import {
  showActionError,
  showInfo,
  showPressableTextError,
  showServerError,
  showSuccess,
  showTextError,
} from './toasts';
import { toastStore } from './toastStore';

const shown = () => toastStore.getState().toasts;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  toastStore.setState({ toasts: [] });
  jest.useRealTimers();
});

const general = (reference: string) =>
  `Your action couldn't be completed. Please, try again later, or contact us. Error reference:[${reference}]`;

const refused = (status: number) =>
  new HttpError('Request failed', '/api', { status, headers: new Headers(), data: {} });

test.each([
  [() => showActionError(), 'Something went wrong', general('0'), 'bottom'],
  [() => showActionError('0'), 'Something went wrong', general('0'), 'bottom'],
  [() => showActionError(404, 'top'), 'Something went wrong', general('404'), 'top'],
  [() => showActionError(new TypeError('x')), 'Something went wrong', general('TypeError: x'), 'bottom'],
  [() => showFailure(refused(500)), 'Something went wrong', general('500'), 'bottom'],
  [() => showActionError('Cannot save rating.'), 'Error', 'Cannot save rating.', 'bottom'],
  [() => showTextError(), 'Something went wrong', '0', 'bottom'],
  [
    () => showServerError('timeout'),
    'Error',
    'Most likely the issue is on our side. If the error persists, please, let us know. Error reference: (timeout)',
    'bottom',
  ],
])('%s says what happened', (show, title, description, position) => {
  show();
  expect(shown()).toMatchObject([{ title, description, position }]);
});

test('messages go by themselves, and one that is said again starts anew; only pressable ones stay', () => {
  showPressableTextError('Update', 'now');
  showSuccess();
  jest.advanceTimersByTime(2000);
  showSuccess();
  showInfo();
  expect(shown().map(({ title }) => title)).toEqual(['Update', 'Success', 'Info']);
  jest.advanceTimersByTime(2999);
  expect(shown()).toHaveLength(3);
  jest.advanceTimersByTime(1);
  expect(shown().map(({ title }) => title)).toEqual(['Update', 'Info']);
  jest.advanceTimersByTime(60_000);
  expect(shown().map(({ title }) => title)).toEqual(['Update']);
});
