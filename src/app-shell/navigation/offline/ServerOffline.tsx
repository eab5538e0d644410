import { useState, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { GradientStaticBackground } from '@/design-system/backgrounds/GradientStaticBackground';
import { Inert } from '@/design-system/kit/Inert';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { refreshNetworkState, useNetworkState } from '@/platform/network/network';
import { wait } from '@/platform/clock/durations';

import { watchServer } from './serverReachability';

watchServer();

/** Waits at least a moment: an immediate failure would look as if the button did nothing. */
const askAgain = () => Promise.all([refreshNetworkState(), wait(700)]);

/** Covers the app and its loader while the device or the server is out of reach, and goes by itself. */
export function ServerOffline({ children }: { children: ReactNode }) {
  const t = useTranslate();
  const { isConnected, isReachable } = useNetworkState();
  const [isAsking, setAsking] = useState(false);
  // While the state of the connection is unknown, no warning is shown: it would be a false alarm at every start.
  const isAway = isConnected === false || isReachable === false;
  return (
    <>
      <Inert isInert={isAway}>{children}</Inert>
      {isAway && (
        <View fill bg="$backgroundPrimaryMedium" role="alert" style={{ zIndex: 1001 }}>
          <GradientStaticBackground />
          <StateScreen
            title={t('controls.messages.oops')}
            subtitle={t(isConnected ? 'offlineError' : 'deviceOfflineError')}
            buttonLabel={t('reconnect')}
            isBusy={isAsking}
            onPress={() => {
              setAsking(true);
              void askAgain().finally(() => setAsking(false));
            }}
          />
        </View>
      )}
    </>
  );
}
