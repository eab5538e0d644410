import { pickGoogleAccount } from './googleAccount';

test('the answer of a window that has closed itself still counts; without one nobody was picked', async () => {
  jest.useFakeTimers();
  const picker = { closed: false };
  const open = jest.spyOn(window, 'open').mockReturnValue(picker as Window);
  const answer = () => {
    const state = new URL(String(open.mock.lastCall![0])).searchParams.get('state');
    const data = { googleReturn: `state=${state}&id_token=token` };
    window.dispatchEvent(new MessageEvent('message', { origin: window.location.origin, data }));
  };
  const picked = pickGoogleAccount();
  picker.closed = true;
  jest.advanceTimersByTime(500);
  answer();
  expect(await picked).toBe('token');

  const abandoned = pickGoogleAccount();
  jest.advanceTimersByTime(1000);
  expect(await abandoned).toBeUndefined();
  jest.useRealTimers();
});
