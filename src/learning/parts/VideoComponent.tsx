import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import { FilmPlayer } from '@/platform/video/FilmPlayer';
import { showActionError } from '@/server-access/toasts/toasts';

import type { LessonVideo } from '../guidedProgram';

const { stills, files } = settings.videos;

/** The address of a still from the video, or of a general picture for lessons without one. */
export const stillOf = (video: LessonVideo | null | undefined): string =>
  video?.playback_id
    ? `${stills}/${encodeURIComponent(video.playback_id)}/thumbnail.png`
    : settings.learningPictures.lesson;

interface VideoComponentProps {
  mux_video: LessonVideo;
  title: string;
}

/** The video of a lesson, which shows a still until it is played. */
export function VideoComponent({ mux_video, title }: VideoComponentProps) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const [isPlaying, setPlaying] = useState(false);
  const id = mux_video.playback_id;
  // Stops the video when another screen covers this one, which stays mounted.
  if (!isFocused && isPlaying) setPlaying(false);
  return (
    <View hidden br="br50" bg="blackish" style={styles.video}>
      {id && isPlaying ? (
        <FilmPlayer
          address={`${files}/${encodeURIComponent(id)}/medium.mp4`}
          title={title}
          onFailure={() => {
            setPlaying(false);
            showActionError(t('genericError'));
          }}
        />
      ) : (
        <TouchableOpacity
          flex
          center
          disabled={!id}
          aria-label={`${t('controls.play')}: ${title}`}
          onPress={() => setPlaying(true)}
        >
          <CacheImage source={stillOf(mux_video)} style={StyleSheet.absoluteFill} />
          {!!id && (
            <View center br="br100" bg="$overlayBlack" style={styles.play}>
              <Icon group="icons.filled" name="play" size={32} tint="#fff" />
            </View>
          )}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', aspectRatio: 16 / 9 },
  play: { width: 64, height: 64 },
});
