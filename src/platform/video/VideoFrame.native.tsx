import { WebView } from 'react-native-webview';

import { settings } from '../settings/settings';
import type { VideoFrameProps } from './VideoFrame';

export function VideoFrame({ address }: VideoFrameProps) {
  return (
    <WebView
      // YouTube plays nothing for a page that doesn't say who embeds the video.
      source={{ uri: address, headers: { Referer: settings.website } }}
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // Rendered in software: with the graphics chip, Android shows videos in a scrolling page black, or crashes.
      androidLayerType="software"
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
    />
  );
}
