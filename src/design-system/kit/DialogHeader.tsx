import { StyleSheet } from 'react-native';

import { useDragToClose } from '../overlays/overlayContext';
import { Text } from './Text';
import { View } from './View';

/** The top of a sheet: a grip that says it can be pulled down, and its title. */
export function DialogHeader({ title }: { title?: string }) {
  const drag = useDragToClose();
  return (
    <View
      centerH
      paddingT="md"
      paddingB={title ? 'lg' : 'md'}
      paddingH="pagePad"
      gap="md"
      {...drag}
      style={styles.grabbed}
    >
      <View bg="$backgroundNeutralIdle" br="br100" style={styles.grip} />
      {!!title && (
        <Text type="text60R" center heading={2}>
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser would scroll the page with the same finger.
  grabbed: { touchAction: 'none', userSelect: 'none' } as object,
  grip: { width: 40, height: 4 },
});
