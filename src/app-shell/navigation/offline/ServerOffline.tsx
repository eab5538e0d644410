import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { GradientStaticBackground } from '@/design-system/components/GradientStaticBackground';
import { View } from '@/design-system/kit/View';
import { refreshNetworkState, useNetworkState } from '@/platform/network/network';

import { OfflinePage } from './OfflinePage';
import './serverReachability';

/** Covers everything while the device or the server is out of reach, and goes by itself. */
export function ServerOffline() {
  const t = useTranslate();
  const { isConnected, isReachable } = useNetworkState();
  const [isAsking, setAsking] = useState(false);
  if (isConnected && isReachable !== false) return null;

  const askAgain = async () => {
    setAsking(true);
    try {
      await refreshNetworkState();
    } finally {
      setAsking(false);
    }
  };

  return (
    <View fill bg="$backgroundPrimaryMedium" role="alert" style={{ zIndex: 90 }}>
      <GradientStaticBackground />
      <OfflinePage
        subtitle={t(isConnected ? 'offlineError' : 'deviceOfflineError')}
        buttonLabel={t('reconnect')}
        isBusy={isAsking}
        onPress={() => void askAgain()}
      />
    </View>
  );
}
