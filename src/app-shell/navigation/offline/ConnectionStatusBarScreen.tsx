import { useTranslate } from '@/language/useTranslate';
import { ConnectionStatusBar } from '@/design-system/kit/ConnectionStatusBar';
import { useNetworkState } from '@/platform/network/network';

export function ConnectionStatusBarScreen() {
  const t = useTranslate();
  // Not known yet is no reason for an alarm.
  return (
    <ConnectionStatusBar
      isConnected={useNetworkState().isConnected !== false}
      text={t('deviceOfflineError')}
    />
  );
}
