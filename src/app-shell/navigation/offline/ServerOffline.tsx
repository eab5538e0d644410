import { useTranslate } from '@/app-shell/language/useTranslate';
import { GradientStaticBackground } from '@/design-system/components/GradientStaticBackground';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { View } from '@/design-system/kit/View';
import { refreshNetworkState, useNetworkState } from '@/platform/network/network';

import { watchServer } from './serverReachability';

watchServer();

/** Covers everything while the device or the server is out of reach, and goes by itself. */
export function ServerOffline() {
  const t = useTranslate();
  const { isConnected, isReachable } = useNetworkState();
  // Before the first answer nothing is wrong yet: an alarm at every start would be a false one.
  if (isConnected !== false && isReachable !== false) return null;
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
