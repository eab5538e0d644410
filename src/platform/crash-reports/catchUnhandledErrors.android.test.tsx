import { catchUnhandledErrors } from './catchUnhandledErrors';

interface Options {
  onUnhandled: (id: number, reason: unknown) => void;
}

test('a release reports the errors that promises end in', () => {
  const enablePromiseRejectionTracker = jest.fn<void, [Options]>();
  Object.assign(globalThis, {
    __DEV__: false,
    HermesInternal: { enablePromiseRejectionTracker },
    ErrorUtils: { getGlobalHandler: () => () => undefined, setGlobalHandler: () => undefined },
  });
  const report = jest.fn();
  catchUnhandledErrors(report);
  const failure = new Error('No answer');
  enablePromiseRejectionTracker.mock.calls[0]?.[0].onUnhandled(1, failure);
  expect(report).toHaveBeenCalledWith(failure);
});
