import { StyleSheet } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useNetworkState } from '@/platform/network/network';

/** A banner over the top of the screen while the device has no connection at all. */
export function ConnectionStatusBarScreen() {
  const t = useTranslate();
  const { top } = useInsets();
  if (useNetworkState().isConnected !== false) return null;
  return (
    <View
      row
      center
      gap="md"
      paddingH="pagePad"
      bg="$backgroundDangerHeavy"
      role="status"
      style={[styles.banner, { paddingTop: top }]}
    >
      <Icon name="web" color="white" />
      <Text color="white" on="$backgroundDangerHeavy" shrink>
        {t('deviceOfflineError')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: 100, zIndex: 100 },
});
