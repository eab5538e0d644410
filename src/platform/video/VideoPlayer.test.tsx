import { act, render, screen } from '@testing-library/react';

import { VideoPlayer } from './VideoPlayer';

test('the player is told to play and pause, and only its own reports count', () => {
  const onState = jest.fn();
  const player = (isPlaying: boolean) => (
    <VideoPlayer videoId="a/b" title="Cleansing" height={200} isPlaying={isPlaying} onState={onState} />
  );
  const { rerender } = render(player(false));
  const frame = screen.getByTitle<HTMLIFrameElement>('Cleansing');
  expect(frame.src).toContain('/video/embed/a%2Fb?');

  const said = jest.spyOn(frame.contentWindow!, 'postMessage');
  rerender(player(true));
  expect(said).toHaveBeenLastCalledWith(expect.stringContaining('playVideo'), '*');

  const report = (info: unknown, source: Window | null = frame.contentWindow) =>
    act(() => {
      const data = JSON.stringify({ event: 'onStateChange', info });
      window.dispatchEvent(new MessageEvent('message', { data, source }));
    });
  report(1);
  report(3);
  report(2);
  report(0, window);
  expect(onState.mock.calls).toEqual([['playing'], ['paused']]);
});
