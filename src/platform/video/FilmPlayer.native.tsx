import { WebView } from 'react-native-webview';

import type { FilmPlayerProps } from './FilmPlayer';

const pageAround = (address: string) => `<!doctype html>
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>html, body, video { margin: 0; width: 100%; height: 100%; background: #000 }</style>
  <video src="${address}" autoplay controls playsinline
    onerror="ReactNativeWebView.postMessage('failed')"></video>`;

export const FilmPlayer = ({ address, title, onFailure }: FilmPlayerProps) => (
  <WebView
    source={{ html: pageAround(address), baseUrl: address }}
    accessibilityLabel={title}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    mediaPlaybackRequiresUserAction={false}
    onMessage={onFailure}
  />
);
