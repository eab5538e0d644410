import { StyleSheet } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { useInsets } from './useInsets';
import { View } from './View';

/** A banner across the top of the screen while the device has no connection. */
export function ConnectionStatusBar({ isConnected, text }: { isConnected: boolean; text: string }) {
  const { top } = useInsets();
  if (isConnected) return null;
  return (
    <View center bg="$backgroundDangerHeavy" role="alert" style={[styles.banner, { paddingTop: top }]}>
      <View row center gap="md" padding="pagePad">
        <Icon name="web" color="white" />
        <Text type="text80M" color="white" on="$backgroundDangerHeavy" shrink>
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: 100, zIndex: 1002 },
});
