import { StyleSheet } from 'react-native';

import { useDragToClose } from './overlayContext';
import { TopBar } from '../kit/TopBar';
import { View } from '../kit/View';

interface DialogHeaderProps {
  title?: string;
  onClose?: () => void;
}

/** The top of a sheet: a grip that says it can be pulled down, and the head that all dialogs have. */
export const DialogHeader = (head: DialogHeaderProps) => (
  <View {...useDragToClose()} style={styles.grabbed}>
    <View bg="$backgroundNeutralIdle" br="br100" selfCenter style={styles.grip} />
    <TopBar {...head} />
  </View>
);

const styles = StyleSheet.create({
  // Keeps the browser from scrolling the page while a finger pulls the sheet down.
  grabbed: { touchAction: 'none', userSelect: 'none' } as object,
  grip: { position: 'absolute', top: 8, width: 40, height: 4 },
});
