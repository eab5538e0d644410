import { WebView } from 'react-native-webview';

import type { VideoFrameProps } from './VideoFrame';

export function VideoFrame({ address }: VideoFrameProps) {
  return (
    <WebView
      source={{ uri: address }}
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // Android draws videos within a scrolling page black, or crashes, when the graphics chip does it.
      androidLayerType="software"
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
    />
  );
}
