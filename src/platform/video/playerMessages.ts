import { settings } from '../settings/settings';

export type VideoState = 'playing' | 'paused' | 'ended';

export interface VideoPlayerProps {
  videoId: string;
  /** What the video shows, for those who can't see the frame. */
  title: string;
  height: number;
  /** Starts and pauses the video; the user's own presses are reported, not undone. */
  isPlaying: boolean;
  onState: (state: VideoState) => void;
}

/** The player's page with its message API enabled, and without suggestions of other videos. */
export const playerAddress = (videoId: string): string =>
  `${settings.videos.player}/${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1&controls=1&iv_load_policy=3&rel=0`;

const command = (func: string, ...args: string[]) => JSON.stringify({ event: 'command', func, args });

/** The player sends no events before it gets this message. */
export const listening = [
  JSON.stringify({ event: 'listening', id: 1, channel: 'widget' }),
  command('addEventListener', 'onStateChange'),
];

export const playOrPause = (isPlaying: boolean): string => command(isPlaying ? 'playVideo' : 'pauseVideo');

const states: Readonly<Record<number, VideoState>> = { 0: 'ended', 1: 'playing', 2: 'paused' };

/** The state of the video that a message from the player reports; undefined for other messages. */
export function readState(message: unknown): VideoState | undefined {
  try {
    const { event, info } = JSON.parse(String(message)) as { event?: unknown; info?: unknown };
    return event === 'onStateChange' ? states[Number(info)] : undefined;
  } catch {
    return undefined;
  }
}
