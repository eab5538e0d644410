import { useTranslate } from '@/app-shell/language/useTranslate';
import { GradientStaticBackground } from '@/design-system/components/GradientStaticBackground';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { View } from '@/design-system/kit/View';
import { refreshNetworkState, useNetworkState } from '@/platform/network/network';

import './serverReachability';

/** Covers everything while the device or the server is out of reach, and goes by itself. */
export function ServerOffline() {
  const t = useTranslate();
  const { isConnected, isReachable } = useNetworkState();
  if (isConnected && isReachable !== false) return null;
  return (
    <View fill bg="$backgroundPrimaryMedium" role="alert" style={{ zIndex: 90 }}>
      <GradientStaticBackground />
      <StateScreen
        title="Oops"
        subtitle={t(isConnected ? 'offlineError' : 'deviceOfflineError')}
        buttonLabel={t('reconnect')}
        onPress={() => void refreshNetworkState()}
      />
    </View>
  );
}
