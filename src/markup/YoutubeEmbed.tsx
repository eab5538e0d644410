import { useEffect, useState } from 'react';

import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';
import { settings } from '@/platform/settings/settings';
import { VideoFrame } from '@/platform/video/VideoFrame';
import { simpleClick } from '@/server-access/reporting/clicks';

/** `encodeURIComponent` throws on half a surrogate pair, with which a streaming text can end. */
const playerPage = (id: string) =>
  `${settings.videos.player}/${encodeURIComponent(id.replace(/[\ud800-\udfff]/gu, ''))}?rel=0&modestbranding=1&showinfo=0`;

interface YoutubeEmbedProps {
  video_id: string;
  /** Whether the video is in portrait format. */
  isStory?: boolean;
}

/** A video in its player; the button below loads one again that got stuck. */
export function YoutubeEmbed({ video_id, isStory }: YoutubeEmbedProps) {
  const t = useTranslate();
  const { width } = useScreenMetrics();
  const [isReloading, setReloading] = useState(false);
  useEffect(() => {
    if (!isReloading) return undefined;
    const timer = setTimeout(() => setReloading(false), 100);
    return () => clearTimeout(timer);
  }, [isReloading]);
  const shape = isStory ? { height: width, aspectRatio: 9 / 16 } : { width: '100%', aspectRatio: 16 / 9 };
  return (
    <View gap="xs" marginH={isStory ? 12 : 4}>
      <View hidden selfCenter br="br40" bg="blackish" style={[shape as object, { maxHeight: width }]}>
        {isReloading ? <Spinner /> : <VideoFrame address={playerPage(video_id)} title="Video" />}
      </View>
      <Button
        ghost
        selfCenter
        size="small"
        icon="refresh"
        aria-label={t('controls.refresh')}
        onPress={() => {
          simpleClick(`yt_refresh_${video_id}`);
          setReloading(true);
        }}
      />
    </View>
  );
}
