import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { Dialog, type DialogProps } from './Dialog';

export interface SheetProps extends Omit<DialogProps, 'place' | 'hasHeader' | 'width'> {
  /** Switches the sheet's own scrolling off, for content such as a list that scrolls by itself. */
  isFixed?: boolean;
  contentStyle?: ScrollViewProps['contentContainerStyle'];
}

/** A dialog from the bottom edge, as high as its content, up to four fifths of the screen; then it scrolls. */
export function Sheet({ isFixed, contentStyle, containerStyle, children, ...dialog }: SheetProps) {
  return (
    <Dialog {...dialog} containerStyle={[styles.sheet, containerStyle]}>
      {isFixed ? (
        children
      ) : (
        <ScrollView
          tabIndex={0}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, contentStyle]}
        >
          {children}
        </ScrollView>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  content: { paddingHorizontal: 12, paddingBottom: 24 },
});
