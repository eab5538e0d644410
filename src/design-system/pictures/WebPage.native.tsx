import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { settings } from '@/platform/settings/settings';
import { openAddress } from '@/platform/web-pages/openAddress';
import { mayLoad, webHost } from '@/platform/web-pages/webAddress';

import { Spinner } from '../loading/Spinner';
import type { WebPageProps } from './WebPage';

const unsupportedAddress = -1002;

const openElsewhere = (address: string) => void openAddress(address);

export const canEmbed = (): boolean => true;

export function WebPage({ address, onHistory, onMessage, script }: WebPageProps) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      originWhitelist={['*']}
      startInLoadingState
      renderLoading={() => <Spinner overlay />}
      domStorageEnabled
      cacheEnabled
      onNavigationStateChange={({ canGoBack }) =>
        onHistory?.(canGoBack ? () => view.current?.goBack() : undefined)
      }
      onShouldStartLoadWithRequest={(request) => {
        if (mayLoad(request, address, settings.externalHosts)) return true;
        openElsewhere(request.url);
        return false;
      }}
      injectedJavaScript={script}
      onMessage={({ nativeEvent: { url, data } }) => {
        // The user may have followed a link to another site, whose messages are ignored.
        if (webHost(url) === webHost(address)) onMessage?.(data);
      }}
      onError={({ nativeEvent }) => nativeEvent.code === unsupportedAddress && openElsewhere(address)}
    />
  );
}
