import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { View } from '@/design-system/kit/View';
import { onAppStateChange } from '@/platform/app-state/appState';
import { VideoPlayer } from '@/platform/video/VideoPlayer';
import type { VideoState } from '@/platform/video/playerMessages';

interface YoutubeFrameProps {
  video_id: string;
  title: string;
  /** Of the frame; the height follows from it. */
  w: number;
  /** Told once, when the video first plays. */
  onPressPlay: () => void;
}

/** A video that plays only while somebody is in front of it. */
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
  // Another screen takes the player away: when it is there again, it waits to be started.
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
