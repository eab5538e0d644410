import { render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { settings } from '../settings/settings';
import { VideoFrame } from './VideoFrame';
import { VideoPlayer } from './VideoPlayer';

test('a video learns which website embeds it', () => {
  render(
    <>
      <VideoFrame address="https://www.youtube.com/embed/a" title="Post" />
      <VideoPlayer videoId="a" title="Lesson" height={200} isPlaying={false} onState={jest.fn()} />
    </>,
  );
  expect(screen.UNSAFE_getAllByType(WebView).map(({ props }) => props.source)).toMatchObject([
    { headers: { Referer: settings.website } },
    { baseUrl: settings.website },
  ]);
});
