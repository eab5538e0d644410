import { useEffect, useRef } from 'react';

import { listening, playerAddress, playOrPause, readState, type VideoPlayerProps } from './playerMessages';

const say = (frame: HTMLIFrameElement | null, message: string) =>
  frame?.contentWindow?.postMessage(message, '*');

/** The video platform's own player. A new `videoId` needs a new `key`: the old one would go on playing. */
export function VideoPlayer({ videoId, title, height, isPlaying, onState }: VideoPlayerProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      const state = source === frame.current?.contentWindow ? readState(data) : undefined;
      if (state) onState(state);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onState]);

  useEffect(() => say(frame.current, playOrPause(isPlaying)), [isPlaying]);

  return (
    // oxlint-disable-next-line react/iframe-missing-sandbox -- the player's site needs its own storage
    <iframe
      ref={frame}
      src={playerAddress(videoId)}
      title={title}
      allow="autoplay; fullscreen; encrypted-media"
      onLoad={({ currentTarget }) => listening.forEach((message) => say(currentTarget, message))}
      style={{ border: 0, width: '100%', height }}
    />
  );
}
