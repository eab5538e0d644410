import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { View } from '@/design-system/kit/View';
import { onAppStateChange } from '@/platform/app-state/appState';
import { VideoPlayer } from '@/platform/video/VideoPlayer';
import type { VideoState } from '@/platform/video/playerMessages';

interface YoutubeFrameProps {
  video_id: string;
  title: string;
  /** The width of the video; the height follows from it. */
  w: number;
  /** Called once, when the video is first played. */
  onPressPlay: () => void;
}

/** A video that stops when its screen is covered or the app is in the background. */
export function YoutubeFrame({ video_id, title, w, onPressPlay }: YoutubeFrameProps) {
  const height = Math.round(w * 0.565);
  const isFocused = useIsFocused();
  const [isPlaying, setPlaying] = useState(false);
  const wasPlayed = useRef(false);
  const follow = (state: VideoState) => {
    setPlaying(state === 'playing');
    if (state !== 'playing' || wasPlayed.current) return;
    wasPlayed.current = true;
    onPressPlay();
  };
  useEffect(() => onAppStateChange((state) => state === 'background' && setPlaying(false)), []);
  // A covered screen unmounts the player: afterwards the video waits to be started again.
  if (!isFocused && isPlaying) setPlaying(false);
  return (
    <View hidden bg="$backgroundGeneralLight" style={{ height }}>
      {isFocused && (
        <VideoPlayer
          key={video_id}
          videoId={video_id}
          title={title}
          height={height}
          isPlaying={isPlaying}
          onState={follow}
        />
      )}
    </View>
  );
}
