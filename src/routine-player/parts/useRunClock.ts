import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { runLength } from '../playerTasks';

export interface RunProps {
  /** How long the run takes, in milliseconds. */
  duration: unknown;
  isPlaying: boolean;
  onFinish: () => void;
}

/** Milliseconds for which the 0 is shown. */
const lastLook = 50;

/**
 * One run of a timer, from its full time to 0. It goes by the time of day, so that it is right after the phone slept
 * or the browser showed another tab.
 */
export function useRunClock({ duration, isPlaying, onFinish }: RunProps) {
  const length = runLength(duration);
  const remaining = useRef(length);
  const [left] = useState(() => new Animated.Value(1));
  const [seconds, setSeconds] = useState(Math.ceil(length / 1000));
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    if (!isPlaying) return undefined;
    const end = Date.now() + remaining.current;
    let frame = 0;
    let finishing: ReturnType<typeof setTimeout> | undefined;
    const follow = () => {
      remaining.current = Math.max(0, end - Date.now());
      left.setValue(remaining.current / length);
      setSeconds(Math.ceil(remaining.current / 1000));
      if (remaining.current > 0) frame = requestAnimationFrame(follow);
      else finishing = setTimeout(finish, lastLook);
    };
    follow();
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(finishing);
      remaining.current = Math.max(0, end - Date.now());
    };
  }, [isPlaying, length, left]);

  return { left, seconds };
}
