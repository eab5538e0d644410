import { throttle } from './throttle';

test('calls within the window become one at its end', () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const throttled = throttle(action, 1000);
  throttled();
  throttled();
  throttled();
  expect(action).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  expect(action).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(5000);
  expect(action).toHaveBeenCalledTimes(2);
  throttled();
  throttled();
  throttled.cancel();
  jest.advanceTimersByTime(5000);
  expect(action).toHaveBeenCalledTimes(3);
});
