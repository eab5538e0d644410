import { useTranslate } from '@/language/useTranslate';
import { ConnectionStatusBar } from '@/design-system/kit/ConnectionStatusBar';
import { useNetworkState } from '@/platform/network/network';

export function ConnectionStatusBarScreen() {
  const t = useTranslate();
  // While the state of the connection is unknown, no warning is shown.
  return (
    <ConnectionStatusBar
      isConnected={useNetworkState().isConnected !== false}
      text={t('deviceOfflineError')}
    />
  );
}
