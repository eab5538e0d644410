import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { Spinner } from '@/design-system/components/Spinner';
import { settings } from '@/platform/settings/settings';
import { openAddress } from '@/platform/web-pages/openAddress';

import { opensOutside } from '../webAddress';
import type { WebPageProps } from './WebPage';

const unsupportedAddress = -1002;

const openElsewhere = (address: string) => void openAddress(address);

export function WebPage({ address, onHistory }: WebPageProps) {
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
        onHistory(canGoBack ? () => view.current?.goBack() : undefined)
      }
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // The app itself may show a social network's page as the start; links inside pages may not. What a page
        // embeds is part of it.
        if (isTopFrame === false || url === address || !opensOutside(url, settings.externalHosts))
          return true;
        openElsewhere(url);
        return false;
      }}
      onError={({ nativeEvent }) => nativeEvent.code === unsupportedAddress && openElsewhere(address)}
    />
  );
}
