import { useEffect, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { settings } from '../settings/settings';
import { listening, playerAddress, playOrPause, readState, type VideoPlayerProps } from './playerMessages';

/** The player posts its messages to its parent page, so it is embedded in one that forwards them. */
const pageAround = (videoId: string) => `<!doctype html>
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>html, body, iframe { margin: 0; border: 0; width: 100%; height: 100%; background: #000 }</style>
  <iframe src="${playerAddress(videoId).replaceAll('&', '&amp;')}" allow="autoplay; fullscreen; encrypted-media"></iframe>
  <script>
    const frame = document.querySelector('iframe');
    const say = (message) => frame.contentWindow.postMessage(message, '*');
    frame.addEventListener('load', () => ${JSON.stringify(listening)}.forEach(say));
    addEventListener('message', ({ source, data }) => {
      if (source === frame.contentWindow) window.ReactNativeWebView.postMessage(String(data));
    });
  </script>`;

export function VideoPlayer({ videoId, title, height, isPlaying, onState }: VideoPlayerProps) {
  const view = useRef<WebView>(null);
  useEffect(() => {
    view.current?.injectJavaScript(`say(${JSON.stringify(playOrPause(isPlaying))}); true;`);
  }, [isPlaying]);
  return (
    <WebView
      ref={view}
      // The base URL becomes the Referer, which the player requires.
      source={{ html: pageAround(videoId), baseUrl: settings.website }}
      accessibilityLabel={title}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      onMessage={({ nativeEvent }) => {
        const state = readState(nativeEvent.data);
        if (state) onState(state);
      }}
      style={{ height }}
    />
  );
}
